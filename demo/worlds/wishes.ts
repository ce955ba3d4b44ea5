import type { Profile } from '@/core/api/types/account';
import { Refusal } from '../http/refusals';
import { sampleRetailers } from '../samples/retailers';
import { services } from '../services';
import type { ShopWish, WorldWish } from '../services/service';
import { nextPhoneNumber } from './numbers';
import { isRecord, layOver, type Shop, type World } from './world';
import type { Worlds } from './worlds';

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
  const { code, remoteConfig, shops = [] } = wish;
  world.code = code === undefined ? world.code : String(code);
  world.remoteConfig = { ...world.remoteConfig, ...remoteConfig };
  for (const [index, shop] of world.shops.entries()) {
    if (index === 0) changeShop(shop, wish);
    if (isRecord(shops[index])) changeShop(shop, shops[index]);
  }
  for (const service of services) service.changeWorld?.(world, wish);
}

function changeShop(shop: Shop, wish: ShopWish) {
  const { profile } = wish;
  if (profile !== undefined && !isRecord(profile)) throw new Refusal(400, 'The profile has to be a record');
  shop.profile = layOver<Profile>(shop.profile, profile);
  for (const service of services) service.changeShop?.(shop, wish);
}
