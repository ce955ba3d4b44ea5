import * as orderApi from '@/core/api/orderApi';
import type { RejectOrderBody } from '@/core/api/types/orders';
import { changeOrder } from '../changeOrder';

/** Gives an order back, for a listed reason or in the retailer's own words. */
export function rejectOrder(orderId: number, reason: string, isOther: boolean) {
  const body: RejectOrderBody = isOther
    ? { cancelReason: 'OTHER', otherReasonText: reason }
    : { cancelReason: reason };
  return changeOrder(orderId, orderApi.rejectOrder(orderId, body), ({ status }) => status === 'CANCELLED');
}
