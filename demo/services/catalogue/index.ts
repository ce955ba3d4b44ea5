import type { Service } from '../service';
import { catalogueApi, catalogueSyncOf } from './catalogueApi';

declare module '../service' {
  interface ShopWish {
    catalogueSync?: Record<string, unknown>;
  }
}

export const catalogue: Service = {
  api: [catalogueApi],
  changeShop(shop, { catalogueSync }) {
    Object.assign(catalogueSyncOf(shop), catalogueSync);
  },
};
