import { daysAgo } from '../../samples/days';
import { kept } from '../../worlds/kept';
import type { Shop, ShopOrder } from '../../worlds/world';
import { toPaisa } from '../money';

/** What the shop has stored about a person apart from their orders. */
export interface KnownCustomer {
  phoneNumber: string;
  name?: string;
  messageNote?: string;
  /** The customer has opted out of messages. */
  isMessageDisable?: boolean;
  lastCommunicatedOn?: string;
}

export interface Customer extends KnownCustomer {
  id: string;
  name: string;
  profileImage: string;
  /** Newest first. */
  orders: ShopOrder[];
}

/** Phone numbers are compared as numbers, since the app requests a customer without a leading zero. */
export const keyOf = (phoneNumber: unknown) => Number(String(phoneNumber).replace(/\D/g, '').slice(-10));

export const byNumber = (known: KnownCustomer[]) =>
  new Map(known.map((each) => [keyOf(each.phoneNumber), each]));

const sampleCustomers = (): KnownCustomer[] => [
  {
    name: 'Sunita Bhosale',
    phoneNumber: '9000030001',
    messageNote: 'Pays on Fridays. Ring twice, the bell is weak.',
  },
  { name: 'गणेश पाटील', phoneNumber: '9000030002', lastCommunicatedOn: daysAgo(9) },
  { name: 'Abdul Rehman', phoneNumber: '9000030003', isMessageDisable: true },
];

export const bookOf = kept((shop: Shop) => ({
  known: byNumber(shop.isEstablished ? sampleCustomers() : []),
}));

/** People who have ordered at the shop, the latest first, then those whom the retailer has added. */
export function customersOf(shop: Shop): Customer[] {
  const found = new Map<number, Customer>();
  const entry = (phoneNumber: string): Customer =>
    found.get(keyOf(phoneNumber)) ?? {
      id: `c${keyOf(phoneNumber)}`,
      name: '',
      phoneNumber,
      profileImage: '',
      orders: [],
    };

  for (const order of shop.orders) {
    const { name, phoneNumber, profileImage } = order.customer ?? {};
    if (!phoneNumber) continue;
    const customer = entry(phoneNumber);
    customer.name ||= name ?? '';
    customer.profileImage ||= profileImage ?? '';
    customer.orders.push(order);
    found.set(keyOf(phoneNumber), customer);
  }
  for (const [key, known] of bookOf(shop).known) found.set(key, { ...entry(known.phoneNumber), ...known });
  return [...found.values()];
}

export const customerWith = (shop: Shop, phoneNumber: unknown) =>
  customersOf(shop).find((customer) => keyOf(customer.phoneNumber) === keyOf(phoneNumber));

/** Adds a person to the shop's customers, or changes what is stored about them. */
export function remember(shop: Shop, change: KnownCustomer) {
  const { known } = bookOf(shop);
  known.set(keyOf(change.phoneNumber), { ...known.get(keyOf(change.phoneNumber)), ...change });
}

export function typeOf({ orders }: Customer) {
  if (orders.length === 0) return 'Imported';
  return orders.length > 1 ? 'Repeat' : 'New';
}

/** The sales figures leave out cancelled orders. */
export function salesOf({ orders }: Customer) {
  const sold = orders.filter(({ status }) => status !== 'CANCELLED');
  const total = sold.reduce((sum, { totalBill }) => sum + (totalBill ?? 0), 0);
  return { totalSales: toPaisa(total), averageOrderValue: toPaisa(total / (sold.length || 1)) };
}
