import type { DeliveryAddress, OrderItem, OrderStatus, PaymentMode } from '@/core/api/types/orders';
import { Refusal } from '../http/refusals';
import { pictureOf } from '../outside/pictures/pictureOf';
import { lineFor, recount } from '../services/orders/orderRules';
import { settlementOfSample } from '../services/settlements/ledger';
import { nextOrderId, nextProductId } from '../worlds/numbers';
import type { Shop, ShopOrder } from '../worlds/world';
import { layOver, recordsIn } from '../worlds/world';

/** Name, phone number, flat, building, street and locality. */
const CUSTOMERS: [string, string, string, string, string, string][] = [
  ['Asha Kulkarni', '9000010001', 'B-204', 'Sai Krupa Society', 'Paud Road', 'Kothrud'],
  ['Imran Shaikh', '9000010002', '12', 'Noor Manzil', 'MG Road', 'Camp'],
  ['Priya Nair', '9000010003', 'Flat 7', 'Lake View Apartments', 'Baner Road', 'Baner'],
  ['Suresh Yadav', '9000010004', '3', 'Shanti Niwas', 'Karve Road', 'Deccan'],
  ['Meena Joshi', '9000010005', 'A-1101', 'Green Acres', 'Sinhgad Road', 'Vadgaon'],
  ['Harpreet Singh', '9000010006', '45', 'Guru Kripa', 'Aundh Road', 'Aundh'],
  ['Lakshmi Iyer', '9000010007', 'C-9', 'Vasant Vihar', 'Law College Road', 'Erandwane'],
  ['Rohan Deshmukh', '9000010008', '502', 'Skyline Heights', 'DP Road', 'Kothrud'],
  ['Fatima Ansari', '9000010009', '18', 'Rose Villa', 'NIBM Road', 'Kondhwa'],
  ['Vikram Rathod', '9000010010', 'F-3', 'Shivneri CHS', 'Satara Road', 'Bibwewadi'],
  ['Anjali Gupta', '9000010011', '77', 'Kamal Kunj', 'Senapati Bapat Road', 'Shivajinagar'],
  ['Joseph D’Souza', '9000010012', '2', 'St. Mary House', 'Boat Club Road', 'Camp'],
  ['Kavita Pawar', '9000010013', 'D-604', 'Mayur Colony', 'Mayur Colony Road', 'Kothrud'],
  ['Naveen Reddy', '9000010014', '1203', 'Palm Grove', 'Magarpatta Road', 'Hadapsar'],
];

export interface SampleCustomer {
  id: number;
  name: string;
  phoneNumber: string;
  profileImage: string;
  deliveryAddress: DeliveryAddress;
}

export const customers: SampleCustomer[] = CUSTOMERS.map(
  ([name, phoneNumber, flatNumber, buildingName, streetName, localityName], index) => ({
    id: 30_001 + index,
    name,
    phoneNumber,
    // Some customers have no profile picture.
    profileImage: index % 3 === 1 ? '' : pictureOf('person', '5b7db1', name),
    deliveryAddress: {
      flatNumber,
      buildingName,
      streetName,
      localityName,
      landmark: '',
      googleAddress: 'Pune, Maharashtra 411038',
      location: { latitude: 18.5074 + index * 0.004, longitude: 73.8077 + index * 0.005 },
    },
  }),
);

/** How an order should differ from the samples. */
export type OrderWish = Omit<Partial<ShopOrder>, 'retailer_products' | 'custom_products' | 'payment'> & {
  minutesAgo?: number;
  /** Each entry changes one product of the order: the shop's product with that name, else the next one. */
  retailer_products?: Partial<OrderItem>[];
  custom_products?: Partial<NonNullable<ShopOrder['custom_products']>[number]>[];
  payment?: Partial<NonNullable<ShopOrder['payment']>>;
};

const pick = <T>(list: T[], index: number) => list[index % list.length] as T;

const WRITTEN_ITEM_PICTURE = '/pictures/note/9aa5b1/custom_product.png';

export function makeOrder(shop: Shop, wish: OrderWish = {}): ShopOrder {
  const { minutesAgo = 5, retailer_products, custom_products, payment, ...rest } = wish;
  const orderId = rest.orderId ?? nextOrderId();
  const { deliveryAddress, ...customer } = pick(customers, orderId);
  const createdAt = new Date(Date.now() - minutesAgo * 60_000);
  if (Number.isNaN(createdAt.getTime())) throw new Refusal(400, 'minutesAgo has to be a number');

  const inStock = shop.products.filter((product) => product.inStock);
  const available = inStock.length > 0 ? inStock : shop.products;
  const asked: Partial<OrderItem>[] = retailer_products
    ? recordsIn(retailer_products, 'retailer_products')
    : [{}, {}, {}].slice(orderId % 3);
  const wishes = available.length > 0 ? asked : [];
  const named = wishes.map((line) => shop.products.find((product) => product.displayName === line.name));
  let next = orderId * 7;
  const lines = wishes.map((line, index): OrderItem => {
    let product = named[index];
    while (!product) {
      const candidate = pick(available, next++);
      if (!named.includes(candidate) || next > orderId * 7 + available.length) product = candidate;
    }
    named[index] = product;
    return { ...(lineFor(shop.products, product.id, 1 + ((orderId + index) % 3)) as OrderItem), ...line };
  });
  const order: ShopOrder = layOver(
    {
      orderId,
      status: 'PENDING' as OrderStatus,
      customer,
      createdAt: createdAt.toISOString(),
      orderTag: '',
      isBonusOrder: false,
      productTransferMode: 'HOME DELIVERY',
      appliedOffers: [],
      isPrescription: false,
      prescriptions: [],
      specialInstructions: null,
      deliveryDetails:
        rest.productTransferMode === 'STORE PICKUP'
          ? null
          : { isDeliveredByPartner: false, deliveryAddress, deliveryPartnerDetails: null },
    },
    rest,
  );
  order.deliveryStatus = rest.deliveryStatus ?? order.status;
  order.retailer_products = lines;
  // A shop without products gets orders for items that the customer has written.
  const written = custom_products ?? (lines.length > 0 ? [] : [{ name: 'Tea and biscuits' }]);
  order.custom_products = recordsIn<(typeof written)[number]>(written, 'custom_products').map((item) => ({
    retailerProductId: nextProductId(),
    name: item.name ?? 'Something the shop may have',
    displayName: item.name ?? 'Something the shop may have',
    image: WRITTEN_ITEM_PICTURE,
    measurement: '1 packet',
    quantity: 1,
    ...item,
  }));
  order.payment = { mode: 'CASH' as PaymentMode, deliveryAmount: 0, ...payment };
  recount(order);
  if (payment?.status === 'PAID' && order.payment.mode === 'DIGITAL') {
    order.paidOnline = order.totalBill ?? 0;
    recount(order);
  }
  return { ...settlementOfSample(order), ...order };
}

/** The marketplace's test order, which the app recognises by its tag. */
export const testOrder: OrderWish = {
  minutesAgo: 30,
  orderTag: 'Test Order',
  customer: { id: 30_000, name: 'Kirovo Test Customer', phoneNumber: '9000010000', profileImage: '' },
};

const PARTNER = { isDeliveredByPartner: true, deliveryPartnerDetails: {} };

/** A day of orders for the grocery, with every status and every feature an order can have. */
export const groceryDay: OrderWish[] = [
  {
    minutesAgo: 4,
    orderTag: 'New Customer',
    retailer_products: [
      { name: 'Toor Dal', quantity: 2 },
      { name: 'Sharbati Wheat Atta', quantity: 1 },
      { name: 'Toned Milk', quantity: 4 },
    ],
    specialInstructions: { textNote: 'Please ring the bell twice.\nDeliver after 6 pm.' },
  },
  {
    minutesAgo: 11,
    orderTag: 'Big Order',
    payment: { mode: 'DIGITAL', status: 'PAID', couponDiscount: 50, deliveryAmount: 20 },
    retailer_products: [{ quantity: 3 }, { quantity: 2 }, { quantity: 1 }, { quantity: 5 }, { quantity: 2 }],
    specialInstructions: { VoiceData: '/sounds/voice-note.wav' },
    deliveryDetails: PARTNER,
  },
  {
    minutesAgo: 18,
    orderTag: 'Repeat Customer',
    custom_products: [
      { name: 'Fresh coconut, without husk', measurement: '2 pieces', quantity: 2 },
      { name: 'Puja thali set', measurement: 'small' },
    ],
    specialInstructions: {
      textNote: 'Coconuts like the one in the picture.',
      images: ['/pictures/fruit/8b6b43/Coconut.png', '/pictures/box/c0392b/Puja%20thali.png'],
    },
  },
  {
    minutesAgo: 26,
    isBonusOrder: true,
    orderTag: 'Less Than 1km Away',
    payment: { mode: 'DIGITAL', status: 'PAID' },
    retailer_products: [{ name: 'Basmati Rice Daily', quantity: 2 }, { name: 'Cow Ghee' }],
  },
  { minutesAgo: 34, productTransferMode: 'STORE PICKUP', tag: 'DELAYED' },
  { minutesAgo: 55, status: 'AWAITING PAYMENT', payment: { mode: 'DIGITAL' } },
  { minutesAgo: 62, status: 'IN MODIFICATION' },
  {
    minutesAgo: 75,
    status: 'READY TO SHIP',
    orderTag: 'Shop Offer Applied',
    payment: { valueOfferDiscount: 40, deliveryAmount: 30, distanceCharge: 10 },
    appliedOffers: [
      { id: 1, offerType: 'VALUE_OFFER', appliedStatus: true, name: '₹40 off above ₹400' },
      { id: 2, offerType: 'SPECIAL_SPEND_OFFER', appliedStatus: true, name: 'Lemon, 4 pcs' },
    ],
    retailer_products: [
      { name: 'Groundnut Oil', quantity: 2 },
      { name: 'Assam Tea' },
      { name: 'Glucose Biscuits', freeItem: true, sellingPrice: 0 },
    ],
  },
  {
    minutesAgo: 88,
    status: 'READY TO SHIP',
    payment: { mode: 'DIGITAL', status: 'PAID', thirdPartyDeliveryAmount: 25 },
    deliveryDetails: PARTNER,
  },
  { minutesAgo: 95, status: 'READY TO SHIP', productTransferMode: 'STORE PICKUP' },
  { minutesAgo: 110, status: 'READY TO SHIP', payment: { mode: 'DIGITAL' } },
  { minutesAgo: 130, status: 'PACKED', productTransferMode: 'STORE PICKUP' },
  { minutesAgo: 150, status: 'OUT FOR DELIVERY' },
  { minutesAgo: 320, status: 'DELIVERED', orderTag: 'Promotional Order' },
  { minutesAgo: 410, status: 'PICKED UP', productTransferMode: 'STORE PICKUP' },
  { minutesAgo: 1_500, status: 'DELIVERED', payment: { mode: 'DIGITAL', status: 'PAID' } },
  { minutesAgo: 1_720, status: 'CANCELLED', cancellationReason: 'Shop is closed' },
  ...Array.from({ length: 24 }, (_, day) => ({
    minutesAgo: 2_900 + day * 1_100,
    status: (day % 7 === 3 ? 'CANCELLED' : 'DELIVERED') as OrderStatus,
    cancellationReason: day % 7 === 3 ? 'Customer cancelled the order' : undefined,
    payment:
      day % 7 < 3 ? ({ mode: 'DIGITAL', status: 'PAID', deliveryAmount: day === 2 ? 19.5 : 0 } as const) : {},
  })),
  ...Array.from({ length: 40 }, (_, index) => earlierOrder(index)),
];

/** Orders of the three months before, when the shop had few customers. */
function earlierOrder(index: number): OrderWish {
  const { deliveryAddress, ...customer } = pick(customers.slice(0, 8), index * 3);
  const order = { minutesAgo: 31_000 + index * 3_300, customer, deliveryDetails: { deliveryAddress } };
  if (index % 17 === 8) return { ...order, status: 'CANCELLED', cancellationReason: 'Shop is closed' };
  return { ...order, status: 'DELIVERED', payment: index % 3 ? {} : { mode: 'DIGITAL', status: 'PAID' } };
}

const PRESCRIPTION = {
  isPrescription: true,
  prescriptions: [
    { id: 1, url: '/pictures/prescription/2d6a8e/Dr.%20S.%20Rao.png' },
    { id: 2, url: '/pictures/prescription/1f8a70/Dr.%20A.%20Mehta.png' },
  ],
};

export const pharmacyDay: OrderWish[] = [
  { minutesAgo: 6, ...PRESCRIPTION, retailer_products: [{ name: 'Metformin 500 Tablets', quantity: 3 }] },
  { minutesAgo: 15, orderTag: 'Repeat Customer', payment: { mode: 'DIGITAL', status: 'PAID' } },
  { minutesAgo: 48, status: 'READY TO SHIP', ...PRESCRIPTION },
  { minutesAgo: 70, status: 'OUT FOR DELIVERY' },
  { minutesAgo: 400, status: 'DELIVERED', ...PRESCRIPTION },
  { minutesAgo: 1_600, status: 'DELIVERED' },
  { minutesAgo: 3_100, status: 'CANCELLED', cancellationReason: 'Prescription is missing' },
];

export const quietDay: OrderWish[] = [
  { minutesAgo: 20 },
  { minutesAgo: 90, status: 'READY TO SHIP' },
  { minutesAgo: 1_500, status: 'DELIVERED' },
];

/** Creates many orders: `fresh` new ones, and `closed` ones spread over the past year. */
export function manyOrders(shop: Shop, fresh: number, closed: number): ShopOrder[] {
  const make = (count: number, wish: (index: number) => OrderWish) =>
    Array.from({ length: count }, (_, index) => makeOrder(shop, wish(index)));
  return [
    ...make(fresh, (index) => ({ minutesAgo: index / 5 })),
    ...make(closed, (index) => ({
      minutesAgo: 600 + index * 90,
      status: index % 9 === 4 ? 'CANCELLED' : 'DELIVERED',
      cancellationReason: index % 9 === 4 ? 'Customer cancelled the order' : undefined,
    })),
  ];
}
