import type { Answer } from '../marketplace';
import { type Device, doingNothing, type Members, withEvents } from './device';
import { SharedObject } from './expoCore';

/** The native side of the app's `fetch`. */
export function expoFetch({ network, failure }: Device): Members {
  class NativeResponse extends SharedObject {
    answer: Answer = { status: 0, headers: [], body: new Uint8Array() };

    get status() {
      return this.answer.status;
    }
    async text() {
      return new TextDecoder().decode(this.answer.body);
    }
  }

  class NativeRequest extends SharedObject {
    cancel = () => {};

    constructor(readonly response: NativeResponse) {
      super();
    }
    start(url: string, init: { method: string; headers: [string, string][] }, body: Uint8Array<ArrayBuffer>) {
      return new Promise<NativeResponse>((resolve, reject) => {
        this.cancel = () => reject(failure('ERR_CANCELED', 'Canceled'));
        void network.send({ ...init, url, body }).then((answer) => {
          if (!answer) return reject(failure('ERR_NETWORK', 'java.net.ConnectException: Failed to connect'));
          this.response.answer = answer;
          resolve(this.response);
        });
      });
    }
  }
  return { NativeRequest, NativeResponse };
}

/** The native side of `XMLHttpRequest`, which the app uses for its forms. */
export function networking({ clock, network, emit }: Device): Members {
  async function sendRequest(
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    { formData }: { formData: { fieldName: string; string: string }[] },
  ) {
    const form = new FormData();
    for (const { fieldName, string } of formData) form.append(fieldName, string);
    const packed = new Response(form);
    const body = new Uint8Array(await clock.standStillFor(packed.arrayBuffer()));
    const request = { method, url, headers: [...headers, ...packed.headers] as [string, string][], body };
    const answer = await network.send(request, () => emit('didSendNetworkData', [id, 1, 2]));
    if (answer) {
      emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
      emit('didReceiveNetworkData', [id, new TextDecoder().decode(answer.body)]);
    }
    emit('didCompleteNetworkResponse', [id, answer ? null : 'Failed to connect', false]);
  }
  return { ...withEvents, ...doingNothing('abortRequest'), sendRequest };
}
