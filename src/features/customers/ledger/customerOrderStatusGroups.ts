import type { DeliveryStatus, OrderSummary } from '@/core/api/types/orders';

type Heading = 'NEW_ORDERS' | 'IN_PROGRESS' | 'CLOSED';

const customerOrderStatusGroups: [Heading, DeliveryStatus[]][] = [
  ['NEW_ORDERS', ['READY FOR ORDER CREATION', 'PENDING']],
  [
    'IN_PROGRESS',
    [
      'CHANGES ACCEPTED',
      'CHANGES_ACCEPTED',
      'CHANGES REJECTED',
      'OUT FOR DELIVERY',
      'IN MODIFICATION',
      'AWAITING PAYMENT',
      'PACKED',
      'READY TO SHIP',
    ],
  ],
  ['CLOSED', ['DELIVERED', 'PICKED UP', 'CANCELLED']],
];

/** The rows of the list: for each group that has orders, a heading and those orders. Other statuses aren't listed. */
export function linesByStatus(orders: OrderSummary[]): (Heading | OrderSummary)[] {
  return customerOrderStatusGroups.flatMap(([heading, statuses]) => {
    const section = orders.filter(
      ({ deliveryStatus }) => deliveryStatus && statuses.includes(deliveryStatus),
    );
    return section.length > 0 ? [heading, ...section] : [];
  });
}
