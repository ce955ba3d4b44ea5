import type { OrderCountStats, Profile } from '@/core/state/types';
import { Refusal } from '../http/refusals';
import { makeOrder, manyOrders, type OrderWish } from '../samples/orders';
import { type SampleName, sampleRetailers, sortedOrders } from '../samples/retailers';
import { nextPhoneNumber } from './numbers';
import { isRecord, layOver, recordsIn, type Shop, type World } from './world';
import type { Worlds } from './worlds';

interface ShopWish {
  /** Laid over the sample's. */
  profile?: Partial<Profile>;
  /** In place of the sample's orders. */
  orders?: OrderWish[];
  /** So many new and so many closed ones, beside the others. */
  manyOrders?: { fresh?: number; closed?: number };
  orderCounts?: OrderCountStats;
  catalogueSync?: Record<string, unknown>;
  coins?: number;
  isVerificationCallDue?: boolean;
}

/** A world in a few lines: what is to differ from a sample. What it says of a shop holds for the first one. */
export interface WorldWish extends ShopWish {
  sample?: SampleName;
  phoneNumber?: string;
  code?: string;
  /** One after the other, for a retailer with several. */
  shops?: ShopWish[];
  appVersion?: World['appVersion'];
  strings?: World['strings'];
  remoteConfig?: World['remoteConfig'];
  endSessions?: boolean;
}

const MOST_ORDERS = 20_000;

export function makeWorld(worlds: Worlds, id: string, wish: WorldWish): World {
  const name = wish.sample ?? 'grocery';
  if (!Object.hasOwn(sampleRetailers, name))
    throw new Refusal(400, `The samples are ${Object.keys(sampleRetailers).join(', ')}`);
  const phoneNumber = String(wish.phoneNumber ?? nextPhoneNumber());
  if (Object.values(sampleRetailers).some((sample) => sample.phoneNumber === phoneNumber)) {
    throw new Refusal(400, 'This number belongs to a sample');
  }
  const world = worlds.open(id, { ...sampleRetailers[name], phoneNumber });
  changeWorld(world, wish);
  return world;
}

export function changeWorld(world: World, wish: WorldWish) {
  const { code, appVersion, strings, remoteConfig, endSessions, shops = [] } = wish;
  world.code = code === undefined ? world.code : String(code);
  world.endSessions = endSessions ?? world.endSessions;
  world.appVersion = layOver(world.appVersion, appVersion);
  world.strings = layOver(world.strings, strings);
  world.remoteConfig = { ...world.remoteConfig, ...remoteConfig };
  for (const [index, shop] of world.shops.entries()) {
    if (index === 0) changeShop(shop, wish);
    if (isRecord(shops[index])) changeShop(shop, shops[index]);
  }
}

function changeShop(shop: Shop, wish: ShopWish) {
  const {
    profile,
    orders,
    manyOrders: many,
    orderCounts,
    catalogueSync,
    coins,
    isVerificationCallDue,
  } = wish;
  if (profile !== undefined && !isRecord(profile)) throw new Refusal(400, 'The profile has to be a record');
  shop.profile = layOver<Profile>(shop.profile, profile);
  shop.orderCounts = layOver(shop.orderCounts, orderCounts);
  shop.catalogueSync = layOver(shop.catalogueSync, catalogueSync);
  shop.wallet.balance = coins ?? shop.wallet.balance;
  shop.isVerificationCallDue = isVerificationCallDue ?? shop.isVerificationCallDue;
  if (orders)
    shop.orders = sortedOrders(recordsIn<OrderWish>(orders, 'orders').map((order) => makeOrder(shop, order)));
  if (many) {
    const { fresh = 0, closed = 0 } = many;
    if (!(fresh + closed <= MOST_ORDERS)) throw new Refusal(400, `At most ${MOST_ORDERS} orders at once`);
    addOrders(shop, manyOrders(shop, fresh, closed));
  }
}

export function addOrders(shop: Shop, orders: Shop['orders']) {
  shop.orders = sortedOrders([...orders, ...shop.orders]);
}
