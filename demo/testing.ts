import type { SignIn } from '@/core/api/signInApi';
import { createApp } from './app';
import type { WorldWish } from './worlds/wishes';

export const app = createApp();

interface Answered {
  status: number;
  // biome-ignore lint/suspicious/noExplicitAny: tests look at whatever the server sends
  body: any;
}

export async function ask(
  method: string,
  path: string,
  body?: unknown,
  headers: Record<string, string> = {},
): Promise<Answered> {
  const sent = body === undefined || typeof body === 'string' ? body : JSON.stringify(body);
  const response = await app.request(path, {
    method,
    headers: { 'Content-Type': 'application/json', ...headers },
    body: sent,
  });
  const text = await response.text();
  return { status: response.status, body: text ? JSON.parse(text) : undefined };
}

export function headersOf({ token, access_token, retailer }: SignIn): Record<string, string> {
  return {
    Authorization: `Token ${token}`,
    'Client-User': 'retailer',
    'retailer-id': String(retailer.id),
    'x-access-token': access_token,
  };
}

/** A retailer with a world of their own, signed in. */
export async function retailer(wish: WorldWish = {}) {
  const { body: world } = await ask('POST', '/demo/worlds', wish);
  const { body: session } = await ask('POST', `/demo/worlds/${world.world}/session`);
  const headers = headersOf(session);
  const [{ code, orders }] = world.shops;
  return {
    id: world.world as string,
    phoneNumber: world.phoneNumber as string,
    code: code as number,
    orderIds: orders.map((order: { orderId: number }) => order.orderId) as number[],
    session: session as SignIn,
    ask: (method: string, path: string, body?: unknown) => ask(method, path, body, headers),
    control: (method: string, path: string, body?: unknown) =>
      ask(method, `/demo/worlds/${world.world}${path}`, body),
  };
}
