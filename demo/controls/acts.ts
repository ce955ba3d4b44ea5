import { html } from 'hono/html';
import type { DemoContext } from '../http/context';
import { Refusal } from '../http/refusals';
import type { Shop, World } from '../worlds/world';
import { shopOf } from '../worlds/worlds';

/** A button for the page /demo/ that posts the body to a control of the world. `isNext` marks what the shop waits for. */
export const act = (label: string, world: World, path: string, body: unknown = {}, isNext = false) =>
  html`<button class="${isNext && 'next'}" data-path="/demo/worlds/${encodeURIComponent(world.id)}${path}" data-body="${JSON.stringify(body)}">
    ${label}
  </button>`;

/** The shop whose code the body gives as `shop`, else the first shop. */
export function controlledShop(c: DemoContext): Shop {
  const { world, body } = c.var;
  const shop = body.shop === undefined ? world.shops[0] : shopOf(world, String(body.shop));
  if (!shop) throw new Refusal(404, `This world has no shop ${body.shop}`);
  return shop;
}

export function oneOf<T extends string>(value: unknown, allowed: readonly T[]): T {
  if (!allowed.includes(value as T)) throw new Refusal(400, `Choose one of: ${allowed.join(', ')}`);
  return value as T;
}
