import type { DeliveryStatus } from '@/core/api/types/orders';
import { linesByStatus } from './customerOrderStatusGroups';

test.each([
  [
    ['CANCELLED', 'PACKED', 'PICKED UP', 'PENDING'],
    ['NEW_ORDERS', 3, 'IN_PROGRESS', 1, 'CLOSED', 0, 2],
  ],
  [
    ['DELIVERED', 'pending', null, 'CHANGES_ACCEPTED'],
    ['IN_PROGRESS', 3, 'CLOSED', 0],
  ],
])('%j are listed as %j', (statuses, lines) => {
  const orders = statuses.map((status, orderId) => ({ orderId, deliveryStatus: status as DeliveryStatus }));
  expect(linesByStatus(orders).map((line) => (typeof line === 'string' ? line : line.orderId))).toEqual(
    lines,
  );
});
