import * as orderApi from '@/core/api/orderApi';
import type { RejectOrderBody } from '@/core/api/types/orders';
import { changeOrder } from '../changeOrder';

/** Rejects an order, for a reason from the list or one that the retailer wrote. */
export function rejectOrder(orderId: number, reason: string, isOther: boolean) {
  const body: RejectOrderBody = isOther
    ? { cancelReason: 'OTHER', otherReasonText: reason }
    : { cancelReason: reason };
  return changeOrder(orderId, orderApi.rejectOrder(orderId, body), ({ status }) => status === 'CANCELLED');
}
