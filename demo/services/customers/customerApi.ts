import { Hono } from 'hono';
import { type Demo, pageByOffset, queriedShop, sendingShop } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { kept } from '../../worlds/kept';
import { isRecord, logEvent, type Shop, type ShopOrder } from '../../worlds/world';
import { tabOf } from '../orders/orderRules';

const MAIN = '/homedelivery/v1';
const DASHBOARD = '/retailer/customer-dashboard';

export const customerApi = new Hono<Demo>();

interface Customer {
  name: string;
  phoneNumber: string;
  profileImage: string;
  orders: ShopOrder[];
  isImported: boolean;
}

/** By phone number: the names that the retailer has added, their notes, and when the shop last wrote. */
const ledgerOf = kept((_: Shop) => ({
  added: new Map<string, string>(),
  notes: new Map<string, string>(),
  messaged: new Map<string, string>(),
}));

/** Whoever has ordered at the shop, and whoever the retailer has added. */
function customersOf(shop: Shop): Customer[] {
  const found = new Map<string, Customer>();
  for (const [phoneNumber, name] of ledgerOf(shop).added) {
    found.set(phoneNumber, { name, phoneNumber, profileImage: '', orders: [], isImported: true });
  }
  for (const order of shop.orders) {
    const { customer } = order;
    const phoneNumber = customer?.phoneNumber ?? '';
    const known = found.get(phoneNumber) ?? {
      name: customer?.name ?? '',
      phoneNumber,
      profileImage: customer?.profileImage ?? '',
      orders: [],
      isImported: false,
    };
    known.orders.push(order);
    found.set(phoneNumber, known);
  }
  return [...found.values()];
}

const salesOf = ({ orders }: Customer) =>
  orders
    .filter(({ status }) => status !== 'CANCELLED')
    .reduce((sum, { totalBill }) => sum + (totalBill ?? 0), 0);

customerApi.get(`${MAIN}/storecustomer/`, (c) => {
  const wanted = (c.req.query('searchText') ?? '').trim().toLowerCase();
  const rows = customersOf(queriedShop(c))
    .filter(({ name, phoneNumber }) => name.toLowerCase().includes(wanted) || phoneNumber.includes(wanted))
    .map((customer) => ({
      id: customer.phoneNumber,
      name: customer.name,
      phoneNumber: customer.phoneNumber,
      profileImage: customer.profileImage,
      orderCount: customer.orders.length,
      orderValue: salesOf(customer),
    }));
  const page = pageByOffset(c, rows);
  return c.json({
    ...page,
    hasNext: (Number(c.req.query('offset')) || 0) + page.results.length < page.count,
  });
});

function add(shop: Shop, name: unknown, phoneNumber: unknown) {
  const digits = String(phoneNumber ?? '')
    .replace(/\D/g, '')
    .slice(-10);
  if (!/^[6-9]\d{9}$/.test(digits)) throw new Refusal(400, 'Please enter a valid mobile number');
  ledgerOf(shop).added.set(digits, String(name ?? ''));
}

customerApi.post(`${MAIN}/storecustomer/`, (c) => {
  const shop = queriedShop(c);
  const { name, phoneNumber } = c.get('body');
  if (customersOf(shop).some((customer) => customer.phoneNumber === phoneNumber)) {
    throw new Refusal(400, 'You have added this customer already');
  }
  add(shop, name, phoneNumber);
  return c.json({ name, phoneNumber });
});

const typeOf = ({ orders, isImported }: Customer) => {
  if (isImported && orders.length === 0) return 'Imported';
  return orders.length > 1 ? 'Repeat' : 'New';
};

function dashboardRow(shop: Shop, customer: Customer) {
  const { name, phoneNumber, orders } = customer;
  return {
    name,
    phoneNumber,
    customerType: typeOf(customer),
    orderCount: orders.length,
    lastCommunicatedOn: ledgerOf(shop).messaged.get(phoneNumber),
    messageNote: ledgerOf(shop).notes.get(phoneNumber) ?? '',
    isMessageDisable: false,
  };
}

customerApi.get(`${DASHBOARD}/customer-type`, (c) => {
  const types = {
    All: 'All',
    New: 'New Customers',
    Repeat: 'Repeat Customers',
    Imported: 'Imported Customers',
  };
  return c.json({
    data: Object.entries(types).map(([key, label], index) => ({ id: index + 1, label, key })),
  });
});

customerApi.get(`${DASHBOARD}/store-customers`, (c) => {
  const shop = queriedShop(c);
  const wanted = c.req.query('customerType') ?? 'All';
  const rows = customersOf(shop)
    .map((customer) => dashboardRow(shop, customer))
    .filter(({ customerType }) => wanted === 'All' || customerType === wanted);
  const limit = Number(c.req.query('limit')) || 10;
  const from = ((Number(c.req.query('page')) || 1) - 1) * limit;
  return c.json({ data: { customers: rows.slice(from, from + limit), totalCount: rows.length } });
});

const orderRow = (order: ShopOrder) => ({
  orderId: String(order.orderId),
  orderDate: order.createdAt,
  itemCount: order.productCount,
  orderValue: order.totalBill,
  paymentMethod: order.payment?.mode,
  deliveryMode: order.productTransferMode,
  orderTag: order.orderTag,
  orderStatus: order.status,
  paymentStatus: order.payment?.status,
});

customerApi.get(`${DASHBOARD}/customer-details`, (c) => {
  const shop = queriedShop(c);
  const customer = customersOf(shop).find(({ phoneNumber }) => phoneNumber === c.req.query('phoneNumber'));
  if (!customer) throw new Refusal(404, 'There is no such customer');
  const { orders, profileImage } = customer;
  const totalSales = salesOf(customer);
  const data = {
    ...dashboardRow(shop, customer),
    profileImage,
    lastOrderOn: orders[0]?.createdAt,
    totalSales,
    storeVisits: orders.length * 3,
    averageOrderValue: orders.length ? Math.round(totalSales / orders.length) : 0,
    appreciations: [],
    openOrders: orders.filter((order) => tabOf(order) !== 'closed').map(orderRow),
    closedOrders: orders.filter((order) => tabOf(order) === 'closed').map(orderRow),
  };
  return c.json({ data });
});

customerApi.post(`${DASHBOARD}/imported-contacts`, (c) => {
  const shop = sendingShop(c);
  const { details } = c.get('body');
  const contacts = Array.isArray(details) ? details.filter(isRecord) : [];
  for (const { name, phoneNumber } of contacts) add(shop, name, phoneNumber);
  return c.json({ data: { count: contacts.length } });
});

customerApi.patch(`${DASHBOARD}/message-note`, (c) => {
  const { phoneNumber, messageNote } = c.get('body');
  ledgerOf(sendingShop(c)).notes.set(String(phoneNumber), String(messageNote ?? '').slice(0, 140));
  return c.json({ data: { messageNote } });
});

const TEMPLATES = [
  { id: 1, description: 'Namaste! Fresh vegetables have just come in. Order now and get them home today.' },
  { id: 2, description: 'We miss you! Order this week and delivery is free.' },
];
const RATING_REQUEST = { id: 3, description: 'How was your last order? Please rate our shop.' };

customerApi.get(`${DASHBOARD}/whatsapp-message-template`, (c) => {
  const templates = c.req.query('isRatingRequest') === 'true' ? [RATING_REQUEST] : TEMPLATES;
  return c.json({
    data: templates.map((each) => ({ ...each, image: pictureOf('card', '1f8a70', each.description) })),
  });
});

customerApi.get(`${DASHBOARD}/send-whatsapp-message`, (c) => {
  const { phoneNumber = '', templateId } = c.req.query();
  const shop = queriedShop(c);
  const template = [...TEMPLATES, RATING_REQUEST].find(({ id }) => String(id) === templateId);
  if (!template || !phoneNumber) throw new Refusal(400, 'This message could not be sent');
  ledgerOf(shop).messaged.set(phoneNumber, new Date().toISOString());
  logEvent(c.get('world'), 'whatsapp', { to: phoneNumber, text: template.description });
  return c.json({ data: { message: 'Sent' } });
});
