import type { Answer } from '../marketplace';
import type { Device, Members } from './device';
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
