import type { Page } from '@playwright/test';
import { coachMarkScreens } from '../src/core/state/coachMarks';

/** Nobody explains the screens any more. */
const coachMarks = Object.fromEntries(
  coachMarkScreens.map((screen) => [screen, { count: 99, lastCheck: null }]),
);

interface World {
  world: string;
  shops: { code: number; displayName: string; orders: { orderId: number; status: string }[] }[];
}

/** A request as the demo marketplace has noted it. */
interface NotedRequest {
  method: string;
  path: string;
  headers: Record<string, string>;
  body?: { [field: string]: unknown } | null;
}

interface Session {
  token: string;
  access_token: string;
  refresh_token: string;
  retailer: { id: number };
  stores: { code: number }[];
}

/** Puts a session on the phone, as a sign-in and the choice of a shop do. */
export function keepSession(page: Page, session: Session, code = session.stores[0]?.code) {
  const { token, access_token, refresh_token, retailer, stores } = session;
  return page.addInitScript(
    (values) => {
      // Pages of others inside the app have no storage; and a sign-out holds.
      if (window !== window.top || sessionStorage.getItem('isPrepared')) return;
      sessionStorage.setItem('isPrepared', 'yes');
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value));
    },
    { token, access_token, refresh_token, retailerId: retailer.id, stores, coachMarks, code },
  );
}

/**
 * A retailer with a world of their own on the demo marketplace, whose phone is signed in and has a shop chosen.
 * `wish` is laid over the samples there.
 */
export async function signIn(page: Page, wish: object, shopIndex = 0) {
  const { request } = page;
  const { world, shops }: World = await (await request.post('/demo/worlds', { data: wish })).json();
  const session = await (await request.post(`/demo/worlds/${world}/session`)).json();
  await keepSession(page, session, shops[shopIndex]?.code);
  /** What the app has asked and told the marketplace so far. */
  const requests = async (): Promise<NotedRequest[]> =>
    (await request.get(`/demo/worlds/${world}/requests`)).json();
  return { world, shops, requests };
}
