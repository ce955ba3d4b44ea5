/**
 * The sales analytics. Sales, orders, customers and best sellers are computed from the shop's orders; visitors,
 * popular products and the use of offers are sample data for each day. There are no wishes for them: wish for
 * `orders` instead. With `orders: []` the sample data is empty too.
 */
import type { Service } from '../service';
import { analyticsApi } from './analyticsApi';

export const analytics: Service = { api: [analyticsApi] };
