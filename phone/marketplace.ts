import { createApp } from '../demo/app';
import type { Clock } from './clock';

/** Where the app on an emulator finds the demo marketplace, which here answers within the same process. */
const ADDRESS = 'http://10.0.2.2:8080';

const app = createApp();

export interface Answer {
  status: number;
  headers: [string, string][];
  body: Uint8Array;
}

export interface Request {
  method: string;
  url: string;
  headers: [string, string][];
  body: Uint8Array<ArrayBuffer> | string | null;
}

/** A request in plain words: "PUT /retailer/orders/12 200". */
export interface Sent extends Request {
  path: string;
  /** Absent while it has no answer, and when the line broke. */
  status?: number;
}

/** The same requests as Playwright's own, so that the journeys' worlds can be made from here. */
export const testLine = {
  request: {
    async fetch(path: string, { method, data }: { method?: string; data?: object } = {}) {
      const headers = { 'content-type': 'application/json' };
      const body = data && JSON.stringify(data);
      const response = await app.request(ADDRESS + path, { method, headers, body });
      return { ok: () => response.ok, text: () => response.text() };
    },
  },
};

export async function fetchPicture(url: string) {
  const response = await app.request(url);
  return {
    type: response.headers.get('content-type') ?? '',
    body: Buffer.from(await response.arrayBuffer()),
  };
}

const found = new Set<string>();

/** Whether a picture can be had. As a drawing it takes the marketplace next to no time. */
export async function hasPicture(url: string): Promise<boolean> {
  if (found.has(url)) return true;
  const { ok } = await app.request(url, { headers: { accept: 'image/svg+xml' } });
  if (ok) found.add(url);
  return ok;
}

/** The phone's line to the marketplace. There is no other server to be reached. */
export class Line {
  readonly sent: Sent[] = [];
  /** For requests that come without a session: whose phone this is. */
  world: string | undefined;

  constructor(
    private readonly clock: Clock,
    private readonly delayMs: number,
  ) {}

  /** `hear` gets null when there is no answer. Returns the way to hang up. */
  send(request: Request, hear: (answer: Answer | null) => void): () => void {
    const { method, url, body } = request;
    const sent: Sent = { ...request, path: url.replace(ADDRESS, '') };
    this.sent.push(sent);
    const from = this.clock.now;
    let isOpen = true;
    const deliver = (answer: Answer | null) => {
      this.clock.start(
        () => {
          if (!isOpen) return;
          isOpen = false;
          sent.status = answer?.status;
          hear(answer);
        },
        from + this.delayMs - this.clock.now,
      );
    };
    const hangUp = new AbortController();

    const ask = async () => {
      if (!url.startsWith(`${ADDRESS}/`)) return null;
      const headers = new Headers(request.headers);
      if (this.world && !headers.has('authorization')) headers.set('x-demo-world', this.world);
      const { signal } = hangUp;
      const response = await app.request(url, { method, headers, body: body || undefined, signal });
      return {
        status: response.status,
        headers: [...response.headers],
        body: new Uint8Array(await response.arrayBuffer()),
      };
    };
    this.clock.standStillFor(ask().then(deliver, () => deliver(null)));
    return () => {
      isOpen = false;
      hangUp.abort();
    };
  }
}
