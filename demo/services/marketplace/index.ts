import type { Service } from '../service';
import { marketplaceApi } from './marketplaceApi';

export const marketplace: Service = {
  api: [marketplaceApi],
};
