/**
 * How the shop sells. Sales, orders, customers and best sellers are computed from the shop's own orders; visitors,
 * demand and the use of offers come from dated samples. So it has no wishes of its own: wish for `orders`, and
 * with `orders: []` the samples are silent too.
 */
import type { Service } from '../service';
import { analyticsApi } from './analyticsApi';

export const analytics: Service = { api: [analyticsApi] };
