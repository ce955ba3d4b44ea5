import type { Hono } from 'hono';
import type { Profile } from '@/core/api/types/account';
import type { Demo } from '../http/context';
import type { Html } from '../outside/page';
import type { SampleName } from '../samples/retailers';
import type { Shop, World } from '../worlds/world';

/**
 * One feature's part of the demo marketplace, exported by its `index.ts` (see `orders/index.ts` for an example). A
 * service stores its own state with `kept`.
 */
export interface Service {
  /** The endpoints that the app calls. The gate logs their requests, applies faults and checks the tokens. */
  api: Hono<Demo>[];
  /** Routes that need no tokens: pages under /web/ (see `pageRoutes`), files and pictures (see `answerPicture`). */
  pages?: Hono<Demo>[];
  /** Routes under /demo/worlds/:id that play customers, brands and others. The context holds `world` and `body`. */
  controls?: Hono<Demo>;
  /** Buttons (see `act`) and values shown below each shop on the page /demo/. */
  shopPanel?(world: World, shop: Shop): Html;
  /** Buttons and values of the whole world, shown on a card of their own below the shops. */
  worldPanel?(world: World): Html;
  /** Default values of the remote settings that belong to this service. */
  remoteSettings?: Record<string, unknown>;
  /** Applies this service's fields of a wish, both when a world is created and when it is changed. */
  changeShop?(shop: Shop, wish: ShopWish): void;
  changeWorld?(world: World, wish: WorldWish): void;
}

/** How a shop should differ from the sample. Services add their fields with `declare module '../service'`. */
export interface ShopWish {
  /** Merged into the sample's profile. */
  profile?: Partial<Profile>;
}

/** How a world should differ from its sample. The shop fields at this level apply to the first shop. */
export interface WorldWish extends ShopWish {
  sample?: SampleName;
  phoneNumber?: string;
  code?: string;
  /** For a retailer with several shops, in their order. */
  shops?: ShopWish[];
  remoteConfig?: World['remoteConfig'];
}
