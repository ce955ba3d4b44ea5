import type { Service } from '../service';
import { offerApi } from './offerApi';

export const offers: Service = {
  api: [offerApi],
};
