import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import type { LoggedRequest, Shop, ShopOrder, World } from '../worlds/world';
import type { Worlds } from '../worlds/worlds';
import { shopOf } from '../worlds/worlds';
import { Refusal } from './refusals';

/** The base path of the main service. */
export const MAIN = '/homedelivery/v1';

export type Demo = {
  /** Absent in tests that call the app without a port. */
  Bindings: Partial<HttpBindings>;
  Variables: {
    worlds: Worlds;
    /** The world of the retailer who sent the request. */
    world: World;
    /** The JSON body, or an empty record if the request has none. */
    body: Record<string, unknown>;
    /** The request's entry in the world's log. */
    logged: LoggedRequest;
  };
};

export type DemoContext = Context<Demo>;

/** The retailer's shop with this code. The shop of another retailer is refused. */
export function shopFrom(c: DemoContext, code: string | undefined): Shop {
  if (!code) throw new Refusal(400, 'The code of the shop is missing');
  const shop = shopOf(c.get('world'), code);
  if (!shop) throw new Refusal(403, 'This is not your shop');
  return shop;
}

/** The shop given by the query, which names the parameter differently in each service. */
export function queriedShop(c: DemoContext): Shop {
  return shopFrom(c, c.req.query('storeCode') ?? c.req.query('storeId') ?? c.req.query('store_id'));
}

/** For requests that name no shop: the shop of the latest request that named one, else the first shop. */
export function lastNamedShop(c: DemoContext): Shop | undefined {
  const { shops, requests } = c.get('world');
  const namedIn = ({ path }: LoggedRequest) =>
    shops.find(({ profile }) => path.split(/[/?&=]/).includes(String(profile.code)));
  return requests.map(namedIn).filter(Boolean).at(-1) ?? shops[0];
}

/** The shop given by the body, under either of its two names. */
export function sendingShop(c: DemoContext): Shop {
  const { storeId, storeCode } = c.get('body');
  return shopFrom(c, String(storeId ?? storeCode ?? ''));
}

export function orderFrom(c: DemoContext, id: string | undefined): { shop: Shop; order: ShopOrder } {
  for (const shop of c.get('world').shops) {
    const order = shop.orders.find((each) => String(each.orderId) === String(id));
    if (order) return { shop, order };
  }
  throw new Refusal(404, 'There is no such order', 4040);
}

/** One page of a list in the main service, which pages by `offset` and `limit`. */
export function pageByOffset<T>(c: DemoContext, rows: T[]): { count: number; results: T[] } {
  const offset = Number(c.req.query('offset')) || 0;
  const limit = Math.min(Number(c.req.query('limit')) || 20, 500);
  return { count: rows.length, results: rows.slice(offset, offset + limit) };
}

/** One page of a list in the newer services, which page by `page`. `next` is absent on the last page. */
export function pageByNext<T>(c: DemoContext, rows: T[], usualLimit = 20): { data: T[]; next?: string } {
  const page = Math.max(Number(c.req.query('page')) || 1, 1);
  const limit = Math.min(Number(c.req.query('limit')) || usualLimit, 500);
  const data = rows.slice((page - 1) * limit, page * limit);
  if (page * limit >= rows.length) return { data };
  const query = new URLSearchParams({ ...c.req.query(), page: String(page + 1), limit: String(limit) });
  return { data, next: `${c.req.path}?${query}` };
}
