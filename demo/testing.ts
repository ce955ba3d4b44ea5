import { TextDecoder } from 'node:util';
import type { Answer } from '@/core/api/http';
import type { SignIn } from '@/core/api/types/signIn';
import { createApp } from './app';
import type { WorldWish } from './services/service';

// The test environment's `TextDecoder` can't read the encodings in font files, so use the one of Node.
globalThis.TextDecoder = TextDecoder as typeof globalThis.TextDecoder;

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

/** Creates a world with a signed-in retailer. */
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

/** Calls an endpoint function of the app, expects success and returns the body. */
export type Call = <Given extends unknown[]>(
  endpoint: (...given: Given) => Promise<Answer<unknown>>,
  ...given: NoInfer<Given>
) => Promise<Answered['body']>;

/** The stored values that the app sends with its requests. */
export type Phone = Record<'token' | 'access' | 'id' | 'code', string>;

/**
 * The type of a service's `calls.ts`: calls every endpoint of the service once, as a retailer who has just signed in.
 */
export type Calls = (
  call: Call,
  who: Awaited<ReturnType<typeof retailer>> & { phone: Phone },
) => Promise<void>;

export const file = (type: string) => ({ data: 'QUJD', fileName: 'a', type });
