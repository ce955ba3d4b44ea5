import type { Fault } from '../demo/http/faults';

/** A page of the browser, or anything else that can ask the demo marketplace. */
interface Asking {
  request: {
    fetch(
      path: string,
      options: { method: string; data?: object },
    ): Promise<{ ok(): boolean; text(): Promise<string> }>;
  };
}

interface Described {
  world: string;
  phoneNumber: string;
  /** The one-time code. */
  code: string;
  shops: { code: number; displayName: string; orders: { orderId: number; status: string }[] }[];
}

/** A request as the demo marketplace has noted it. */
interface NotedRequest {
  method: string;
  path: string;
  headers: Record<string, string>;
  body?: { [field: string]: unknown } | null;
  /** Absent while it has no answer. */
  status?: number;
}

export type World = Awaited<ReturnType<typeof makeWorld>>;

/** A retailer with a world of their own on the demo marketplace. `wish` is laid over the samples there. */
export async function makeWorld(page: Asking, wish: object) {
  async function ask<Answer>(method: string, path: string, data?: object): Promise<Answer> {
    const response = await page.request.fetch(`/demo/worlds${path}`, { method, data });
    const text = await response.text();
    if (!response.ok()) throw new Error(`The demo marketplace refuses ${method} ${path}: ${text}`);
    return text && JSON.parse(text);
  }
  const described = await ask<Described>('POST', '', wish);
  const own = `/${described.world}`;

  return {
    ...described,
    /** Lays another wish over the world as it is now. */
    change: (wish: object) => ask('PATCH', own, wish),
    /** Lets somebody else act, through a service's control: `act('/review', { status: 'APPROVED' })`. */
    act: <Answer>(control: string, body: object = {}) => ask<Answer>('POST', own + control, body),
    /** What a service's control tells. */
    read: <Answer>(control: string) => ask<Answer>('GET', own + control),
    /** The next requests to a path are refused, hang, come late or break off; all of them, without `times`. */
    fault: (fault: Fault) => ask('POST', `${own}/faults`, fault),
    endFaults: () => ask('DELETE', `${own}/faults`),
    /** What the app has sent so far, oldest first: all of it, or that with this in its path and this method. */
    requests: (path = '', method = '') =>
      ask<NotedRequest[]>('GET', `${own}/requests?${new URLSearchParams({ path, method })}`),
    /** What an outside service has received, or what the marketplace has sent out as `sms`, `push` … */
    events: async <Body>(service: string) =>
      (await ask<{ body: Body }[]>('GET', `${own}/events?service=${service}`)).map(({ body }) => body),
  };
}
