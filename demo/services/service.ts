import type { Hono } from 'hono';
import type { Profile } from '@/core/api/types/account';
import type { Demo } from '../http/context';
import type { Html } from '../outside/page';
import type { SampleName } from '../samples/retailers';
import type { Shop, World } from '../worlds/world';

/**
 * One feature's part of the demo marketplace, as its `index.ts` declares it; `orders/index.ts` is a model.
 * What it has to remember it keeps itself, with `kept`.
 */
export interface Service {
  /** What the app asks. Whatever path a route has, its requests are logged, meet faults and show their tokens. */
  api: Hono<Demo>[];
  /** What is opened without tokens: pages under /web/ (see `pageRoutes`), files, pictures (see `answerPicture`). */
  pages?: Hono<Demo>[];
  /** Where others act, under /demo/worlds/:id. As in the api, a route finds `world` and `body` in its context. */
  controls?: Hono<Demo>;
  /** Buttons (see `act`) and read-outs for the page /demo/, under the name of each shop. */
  shopPanel?(world: World, shop: Shop): Html;
  /** The same for what belongs to the retailer, or to nobody: a card of its own below the shops. */
  worldPanel?(world: World): Html;
  /** What the marketplace can change without a new version of the app. */
  remoteSettings?: Record<string, unknown>;
  /** Reads the service's own fields of a wish, when a world is made and whenever it is changed. */
  changeShop?(shop: Shop, wish: ShopWish): void;
  changeWorld?(world: World, wish: WorldWish): void;
}

/** What is to differ in a shop. A service adds its fields with `declare module '../service'`. */
export interface ShopWish {
  /** Laid over the sample's. */
  profile?: Partial<Profile>;
}

/** A world in a few lines: what is to differ from a sample. What it says of a shop holds for the first one. */
export interface WorldWish extends ShopWish {
  sample?: SampleName;
  phoneNumber?: string;
  code?: string;
  /** One after the other, for a retailer with several. */
  shops?: ShopWish[];
  remoteConfig?: World['remoteConfig'];
}
