import type { Answer } from '../marketplace';
import { SharedObject } from './expoCore';
import { type Insides, listened, type Members } from './insides';

/** How the app's `fetch` gets its answers. */
export function expoFetch({ line, bytes, failure, enter }: Insides): Members {
  class NativeResponse extends SharedObject {
    #answer: Answer = { status: 0, headers: [], body: new Uint8Array() };

    /** For the request alone: a response is made before there is an answer. */
    static fill(response: NativeResponse, answer: Answer) {
      response.#answer = answer;
    }
    get bodyUsed() {
      return false;
    }
    get _rawHeaders() {
      return this.#answer.headers;
    }
    get status() {
      return this.#answer.status;
    }
    get statusText() {
      return '';
    }
    get url() {
      return '';
    }
    get redirected() {
      return false;
    }
    async startStreaming() {
      return bytes(this.#answer.body);
    }
    cancelStreaming() {}
    async arrayBuffer() {
      return bytes(this.#answer.body).buffer;
    }
    async text() {
      return new TextDecoder().decode(this.#answer.body);
    }
  }

  class NativeRequest extends SharedObject {
    #cancel = () => {};
    readonly #response: NativeResponse;

    constructor(response: NativeResponse) {
      super();
      this.#response = response;
    }
    start(
      url: string,
      init: { method: string; headers: [string, string][] },
      body: Uint8Array<ArrayBuffer> | null,
    ) {
      return new Promise<NativeResponse>((resolve, reject) => {
        const hangUp = line.send({ ...init, url, body }, (answer) => {
          if (!answer) return reject(failure('ERR_NETWORK', 'java.net.ConnectException: Failed to connect'));
          NativeResponse.fill(this.#response, answer);
          enter(() => resolve(this.#response));
        });
        this.#cancel = () => {
          hangUp();
          reject(failure('ERR_CANCELED', 'Canceled'));
        };
      });
    }
    cancel() {
      this.#cancel();
    }
  }
  return { NativeRequest, NativeResponse };
}

/** The older way, which some packages still go. */
export function networking({ line, tell }: Insides): Members {
  const hangUps = new Map<number, () => void>();
  return {
    sendRequest(
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      data: { string?: string },
    ) {
      const request = { method, url, headers, body: data.string ?? null };
      const hangUp = line.send(request, (answer) => {
        if (!answer) return tell('didCompleteNetworkResponse', [id, 'Failed to connect', false]);
        const { status, body } = answer;
        tell('didReceiveNetworkResponse', [id, status, Object.fromEntries(answer.headers), url]);
        tell('didReceiveNetworkData', [id, new TextDecoder().decode(body)]);
        tell('didCompleteNetworkResponse', [id, null]);
      });
      hangUps.set(id, hangUp);
    },
    abortRequest: (id: number) => hangUps.get(id)?.(),
    clearCookies() {},
    ...listened,
  };
}
