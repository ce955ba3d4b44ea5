import type { SettlementOrder } from '@/core/api/types/settlements';
import { DAY_MS, HOUR_MS } from '../../samples/days';
import type { Shop, ShopOrder } from '../../worlds/world';
import { toPaisa } from '../money';

/** Days are counted in Indian time, whatever the time zone of the demo's machine. */
const INDIA_MS = 5.5 * HOUR_MS;
const TRANSFER_HOUR_MS = 11 * HOUR_MS;
const DAYS_TO_SETTLE = 2;

/** The payment methods, and the gateway's fee for each as a share of the amount. */
const METHODS: [name: string, rate: number][] = [
  ['UPI', 0.001],
  ['Debit Card', 0.01],
  ['Credit Card', 0.0185],
];
/** A sample customer without a name in the settlements, as real ones may lack it. */
const UNNAMED_CUSTOMER = 30_002;

export const sum = (amounts: (number | null | undefined)[]) =>
  toPaisa(amounts.reduce<number>((total, amount) => total + (amount ?? 0), 0));

/** There is one transfer a day, whose id is the number of days since 1970. */
export const timeOfTransfer = (id: number) => id * DAY_MS - INDIA_MS + TRANSFER_HOUR_MS;
export const isQuick = (id: number) => id % 3 === 0;

const isPaidOut = ({ status, payment }: ShopOrder) =>
  ['DELIVERED', 'PICKED UP'].includes(status) && payment?.mode === 'DIGITAL' && payment.status === 'PAID';

/** The settlement fields of an order in the sample. */
export function settlementOfSample(order: ShopOrder): Partial<ShopOrder> {
  if (!isPaidOut(order)) return {};
  const id = Math.floor((Date.parse(order.createdAt ?? '') + INDIA_MS) / DAY_MS) + DAYS_TO_SETTLE;
  const isSettled = timeOfTransfer(id) <= Date.now();
  return {
    showSettlementDetails: true,
    settlementStatus: isSettled ? 'SETTLED' : 'PENDING',
    settlementPayableAmount: order.payment?.totalEarning,
    settlementId: isSettled ? id : null,
  };
}

export const pendingOrders = (shop: Shop) =>
  shop.orders.filter((order) => isPaidOut(order) && !order.settlementId);

/** Each transfer's id with its orders, the newest transfer first. */
export function transfersOf(shop: Shop): [id: number, orders: ShopOrder[]][] {
  const transfers = new Map<number, ShopOrder[]>();
  for (const order of shop.orders) {
    const id = order.settlementId;
    if (id) transfers.set(id, [...(transfers.get(id) ?? []), order]);
  }
  return [...transfers].sort(([a], [b]) => b - a);
}

export const earningOf = (orders: ShopOrder[]) => sum(orders.map(({ payment }) => payment?.totalEarning));

/** The shop is paid exactly the order's `totalEarning`: the marketplace's discount refunds the fees. */
export function entryOf({ orderId, createdAt, customer, payment }: ShopOrder) {
  const [paymentMethod, rate] = METHODS[orderId % METHODS.length] ?? ['', 0];
  const coupon = payment?.couponDiscount ?? 0;
  const digitalPayment = toPaisa((payment?.totalEarning ?? 0) - coupon);
  const transferFees = toPaisa(digitalPayment * rate);
  const platformFee = payment?.platformFee?.finalValueAndGst ?? 0;
  return {
    orderId,
    orderCreatedOn: createdAt,
    customerName: customer?.id === UNNAMED_CUSTOMER ? '' : customer?.name,
    paymentMethod,
    digitalPayment,
    kirovoDiscount: sum([coupon, transferFees, platformFee]),
    transferFees,
    platformFee: { finalValueAndGst: platformFee },
  } satisfies SettlementOrder;
}

export function totalsOf(orders: ShopOrder[]) {
  const entries = orders.map(entryOf);
  return {
    orderCount: orders.length,
    digitalPayment: sum(entries.map((entry) => entry.digitalPayment)),
    kirovoDiscount: sum(entries.map((entry) => entry.kirovoDiscount)),
    transferFees: sum(entries.map((entry) => entry.transferFees)),
    platformFeeTotal: sum(entries.map((entry) => entry.platformFee.finalValueAndGst)),
  };
}
