/*
 * Serves the wholesale trade from one router: brands and products, the retailer's cart and
 * addresses, and orders with their payments. Each world has a cart that holds bare choices, and
 * `cartOf` works out lines, totals and address from it for each answer. Creating an order stores
 * such a result and opens a payment, but the order list and details leave the order out until that
 * payment is confirmed, which also empties the cart. From then on the order is reported as
 * delivered, so the retailer can accept or reject it at once.
 */
import { type Context, Hono } from 'hono';
import type { Data } from '@/core/api/services';
import type { BrandBanner, CartDetails } from '@/core/api/types/marketplace';
import { type Demo, pageByNext } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { inLanguage, type Texts } from '../../samples/texts';
import { kept } from '../../worlds/kept';
import { nextNumber } from '../../worlds/numbers';
import type { World } from '../../worlds/world';
import { libraryOf, type ShopKind, unitLabel } from '../catalogue/products';
import { findPayment, openPayment, standingOf } from '../gateway/payments';

/** Wholesale: brands sell to shops, one brand at a time. */
export const marketplaceApi = new Hono<Demo>();

/**
 * Goes along with the refusal in `changeLine`, as other refusals there have the status 400 too.
 */
const OTHER_BRAND_IN_CART = 2001;
const DELIVERY_FEE = 50;
/**
 * Compared with the bill before the offer is taken off.
 */
const FREE_DELIVERY_FROM = 2_000;
/** What has to be paid at once, as a part of the whole. */
const FIRST_PAYMENT = 0.2;

/**
 * The `id` ties products and carts to a brand, and `kind` names the library that it sells. No two
 * brands share a kind; the cart looks products up by id alone, so a shared library would give it
 * the same id twice.
 */
const BRANDS: { id: number; businessName: string; kind: ShopKind; colour: string; description: string }[] = [
  {
    id: 1,
    businessName: 'Sahyadri Foods',
    kind: 'grocery',
    colour: '4c7a34',
    description: 'Atta, dal, oil and masala',
  },
  {
    id: 2,
    businessName: 'Mithaiwala Bros.',
    kind: 'sweets',
    colour: 'f39c12',
    description: 'Sweets and farsan for every day',
  },
  {
    id: 3,
    businessName: 'Arogya Healthcare',
    kind: 'pharmacy',
    colour: '1f8a70',
    description: 'What every home needs in its cupboard',
  },
];

/**
 * Built once, when the module loads. Each brand sells the whole library of its kind, and the
 * `brandId` added here is what the product route filters by and what keeps a cart to one brand.
 */
const brandProducts = BRANDS.flatMap(({ id: brandId, kind }) =>
  libraryOf(kind).map((product) => {
    // Rounded up to a whole number: a selling price of 45 gives 38.25, so 39. With an mrp of 50,
    // the margin below is 11.
    const wholeSalePrice = Math.ceil(product.sellingPrice * 0.85);
    return {
      id: product.libraryProductId,
      brandId,
      name: product.displayName,
      imageUrl: product.imageUrl,
      measurementValue: String(product.unit),
      measurementUnit: unitLabel(product.uom),
      retailPrice: product.mrp,
      wholeSalePrice,
      margin: product.mrp - wholeSalePrice,
      minimumOrderQuantity: 6,
    };
  }),
);

const logoOf = ({ colour, businessName }: (typeof BRANDS)[number]) => pictureOf('card', colour, businessName);
/**
 * Takes undefined as well, so that an empty cart, which has no first line, simply has no brand.
 */
const brandOf = (id: number | undefined) => BRANDS.find((brand) => brand.id === id);

// The fields are picked by name, which keeps `kind` and `colour` out of the answer.
marketplaceApi.get('/brand', (c) =>
  c.json({
    data: BRANDS.map((brand) => ({
      id: brand.id,
      businessName: brand.businessName,
      brandImage: logoOf(brand),
      description: brand.description,
    })),
  }),
);

const BANNER_TEXT: Texts = {
  en: 'Buy stock from brands, at wholesale prices',
  hi: 'ब्रांड से होलसेल दाम पर माल खरीदें',
  mr: 'ब्रँडकडून होलसेल दरात माल घ्या',
  gu: 'બ્રાન્ડ પાસેથી હોલસેલ ભાવે માલ ખરીદો',
  kn: 'ಬ್ರ್ಯಾಂಡ್‌ಗಳಿಂದ ಸಗಟು ಬೆಲೆಗೆ ಖರೀದಿಸಿ',
  te: 'బ్రాండ్ల నుండి హోల్‌సేల్ ధరకే కొనండి',
};

/** The request names neither a language nor a shop, so the retailer's first shop tells the language. */
marketplaceApi.get('/brand/banner/', (c) => {
  // Falls back to 'en' if there is no shop or its profile has no language.
  const text = inLanguage(BANNER_TEXT, c.get('world').shops[0]?.profile.language_selected ?? 'en');
  return c.json({ data: [{ image: pictureOf('cartons', '2b2ba0', text) }] } satisfies Data<BrandBanner[]>);
});

// The brand's number is compared as text with the query value; a missing or unknown `brand_id`
// gives an empty list.
marketplaceApi.get('/brand/product/', (c) =>
  c.json(
    pageByNext(
      c,
      brandProducts.filter(({ brandId }) => String(brandId) === c.req.query('brand_id')),
    ),
  ),
);

/** The brands deliver in the state of Maharashtra. */
marketplaceApi.get('/brand/serviceability/:pincode', (c) =>
  c.json({ data: { success: /^4[0-4]\d{4}$/.test(c.req.param('pincode')) } }),
);

/** Where brands deliver to. */
interface RetailerLocation {
  id: number;
  /**
   * True for an address that was added to an empty list. The cart uses it when no address has been
   * chosen.
   */
  isDefault: boolean;
  /**
   * The other fields are kept as the request sent them.
   */
  [field: string]: unknown;
}

/** What the retailer buys from a brand: quantities by product. */
interface Cart {
  id: number;
  /**
   * A product that is taken out is deleted from the map and not kept with a quantity of 0.
   */
  quantities: Map<number, number>;
  /**
   * A flag is enough, because a cart is offered a single discount.
   */
  hasOffer: boolean;
  paymentPreference: 'NOT DEFINED' | 'CASH' | 'DIGITAL';
  /**
   * The amount that the app sent. While it is undefined, an order asks for the cart's minimum.
   */
  firstPayment?: number;
  /**
   * Refers to the address instead of copying it, so an edited address shows up in the cart at
   * once.
   */
  locationId?: number;
}

/**
 * Ordering empties the quantities and keeps the cart object, so its id stays valid for the next
 * order.
 */
const buyerOf = kept((_: World): { cart: Cart; locations: RetailerLocation[] } => ({
  cart: { id: nextNumber(), quantities: new Map(), hasOffer: false, paymentPreference: 'NOT DEFINED' },
  locations: [],
}));

/** The cart with all that follows from its lines. */
function cartOf(world: World) {
  const { cart, locations } = buyerOf(world);
  // Lines follow the order in which products were first added, since changing a quantity keeps a
  // key's place in the map. An id without a product is left out.
  const lines = [...cart.quantities].flatMap(([id, quantity]) => {
    const product = brandProducts.find((each) => each.id === id);
    return product ? [{ product, quantity }] : [];
  });
  // The first line can speak for all, because `changeLine` admits a single brand.
  const brand = brandOf(lines[0]?.product.brandId);
  const billBeforeDiscount = lines.reduce(
    (sum, { product, quantity }) => sum + product.wholeSalePrice * quantity,
    0,
  );
  // A bill of 1,230 saves 61.5, rounded to 62.
  const totalSavings = cart.hasOffer ? Math.round(billBeforeDiscount * 0.05) : 0;
  // An empty cart has no fee. The limit looks at the bill before the discount, so 2,000 with 5%
  // off is delivered free although 1,900 is payable.
  const deliveryAmount = lines.length && billBeforeDiscount < FREE_DELIVERY_FROM ? DELIVERY_FEE : 0;
  // The bill of 1,230 comes to 1,230 - 62 + 50 = 1,218. A fifth of that is 243.6, so at least 244
  // is due at once.
  const amountPayable = billBeforeDiscount - totalSavings + deliveryAmount;
  // The chosen address comes first. If none was chosen, or the chosen one has been deleted, the
  // default takes its place; without either, no order can be created.
  const location =
    locations.find(({ id }) => id === cart.locationId) ?? locations.find(({ isDefault }) => isDefault);
  // Products and address are spread into new objects. An order keeps this result, so an address
  // that is edited in place later doesn't change the order.
  return {
    cartId: cart.id,
    brand: brand ? { id: brand.id, name: brand.businessName } : {},
    cartProducts: lines.map(({ product, quantity }) => ({
      ...product,
      productId: product.id,
      quantity,
      price: product.wholeSalePrice,
      totalPrice: product.wholeSalePrice * quantity,
      measurementDisplayText: `${product.measurementValue} ${product.measurementUnit}`,
    })),
    cartProductsCount: lines.length,
    billBeforeDiscount,
    totalSavings,
    deliveryCharges: { deliveryAmount },
    amountPayable,
    minOrderAmount: Math.ceil(amountPayable * FIRST_PAYMENT),
    paymentPreference: cart.paymentPreference,
    availableOffers: brand
      ? [{ id: brand.id, name: '5% off your first order', image: logoOf(brand), isApplied: cart.hasOffer }]
      : [],
    deliveryAddress: location && { ...location, uid: String(location.id) },
  };
}

/** The retailer's cart, if the request names it. */
function cartFrom(c: Context<Demo>): Cart {
  const { cart } = buyerOf(c.get('world'));
  // The path gives text and the cart has a number, hence the conversion.
  if (c.req.param('cartId') !== String(cart.id)) throw new Refusal(404, 'This is not your cart');
  return cart;
}

/** An order keeps the cart as it was. */
interface BrandOrder {
  orderId: number;
  /**
   * The time when the order was created, which is before its first payment is confirmed.
   */
  createdAt: string;
  cart: ReturnType<typeof cartOf>;
  /** In rupees. */
  amountPaid: number;
  /** Payments that have been begun and not been counted. */
  paymentIds: string[];
  /**
   * Set by the first confirmed payment. Until then the order is missing from the list, has no
   * details and can't get a further payment.
   */
  isPlaced: boolean;
  /**
   * Leaves PENDING once, with the retailer's decision, and doesn't change again.
   */
  storeStatus: 'PENDING' | 'ACCEPTED' | 'REJECTED';
  orderMessage: string;
}

/**
 * The newest order comes first, because new ones are put at the front.
 */
const brandOrdersOf = kept((_: World): BrandOrder[] => []);

const answerCart = (c: Context<Demo>) => c.json({ data: cartOf(c.get('world')) } satisfies Data<CartDetails>);

marketplaceApi.get('/brand-cart', answerCart);

marketplaceApi.post('/brand-cart/:cartId/reset', (c) => {
  // Only the products go; the offer, payment choice and address aren't touched.
  cartFrom(c).quantities.clear();
  return answerCart(c);
});

/**
 * Serves both adding and updating, because the quantity sent replaces the one in the cart: 10
 * followed by 12 leaves 12.
 */
function changeLine(c: Context<Demo>) {
  const { quantities } = cartFrom(c);
  const quantity = Number(c.get('body').quantity);
  const product = brandProducts.find(({ id }) => id === Number(c.get('body').productId));
  // A missing quantity becomes NaN and fails this check, just like a fraction.
  if (!product || !Number.isInteger(quantity)) throw new Refusal(400, 'There is no such product');
  // Any product in the cart tells its brand. The check comes before the map is changed, so a
  // refused request leaves the cart as it was.
  const inCart = brandProducts.find(({ id }) => quantities.has(id));
  if (inCart && inCart.brandId !== product.brandId) {
    throw new Refusal(400, 'Your cart holds products of another brand. Replace them?', OTHER_BRAND_IN_CART);
  }
  // Zero removes the line and has to be tested before the minimum, which would refuse it. With a
  // minimum of 6, a quantity of 5 is refused and 6 is stored.
  if (quantity === 0) quantities.delete(product.id);
  else if (quantity < product.minimumOrderQuantity) {
    throw new Refusal(400, `Please order at least ${product.minimumOrderQuantity}`);
  } else quantities.set(product.id, quantity);
  return answerCart(c);
}

marketplaceApi.post('/brand-cart/:cartId/product/add', changeLine);
marketplaceApi.patch('/brand-cart/:cartId/product/update', changeLine);

marketplaceApi.post('/brand-cart/:cartId/offer/add', (c) => {
  // The body isn't read, since there is just one offer to apply.
  cartFrom(c).hasOffer = true;
  return answerCart(c);
});
marketplaceApi.delete('/brand-cart/:cartId/offer/delete', (c) => {
  cartFrom(c).hasOffer = false;
  return answerCart(c);
});

marketplaceApi.patch('/brand-cart/:cartId/payment/update', (c) => {
  const cart = cartFrom(c);
  const { paymentPreference, initialPaymentAmount } = c.get('body');
  if (paymentPreference !== 'CASH' && paymentPreference !== 'DIGITAL')
    throw new Refusal(400, 'Choose how to pay');
  cart.paymentPreference = paymentPreference;
  // Zero, a missing amount or text that isn't a number becomes undefined, and the order then asks
  // for the minimum.
  cart.firstPayment = Number(initialPaymentAmount) || undefined;
  return answerCart(c);
});

marketplaceApi.patch('/brand-cart/:cartId/address-update', (c) => {
  // Looking the address up refuses an unknown id before it is stored. It also yields the address's
  // own id; the value in the body may be text, which the strict comparison in `cartOf` would not
  // find.
  cartFrom(c).locationId = locationFrom(c, c.get('body').locationId).id;
  return answerCart(c);
});

/**
 * Ids from a path are text and those in a body may be numbers, so both sides are converted.
 */
function locationFrom(c: Context<Demo>, id: unknown): RetailerLocation {
  const location = buyerOf(c.get('world')).locations.find((each) => String(each.id) === String(id));
  if (!location) throw new Refusal(404, 'There is no such address');
  return location;
}

marketplaceApi.get('/retailer/location', (c) => c.json({ data: buyerOf(c.get('world')).locations }));

marketplaceApi.post('/retailer/location', (c) => {
  const { locations } = buyerOf(c.get('world'));
  // The body can override the country, but `id` and `isDefault` come after it and win. Only the
  // first address in an empty list becomes the default.
  const location = {
    country: 'India',
    ...c.get('body'),
    id: nextNumber(),
    isDefault: locations.length === 0,
  };
  locations.push(location);
  return c.json({ data: location });
});

marketplaceApi.patch('/retailer/location/:id', (c) => {
  const location = locationFrom(c, c.req.param('id'));
  // Changes the stored object itself, so a cart that refers to it shows the new fields. The id is
  // put back last, so the body can't replace it.
  Object.assign(location, { ...c.get('body'), id: location.id });
  return c.json({ data: location });
});

marketplaceApi.delete('/retailer/location/:id', (c) => {
  const buyer = buyerOf(c.get('world'));
  const location = locationFrom(c, c.req.param('id'));
  buyer.locations = buyer.locations.filter((each) => each !== location);
  return c.json({ data: {} });
});

marketplaceApi.post('/brand-order/create', (c) => {
  const world = c.get('world');
  // The id arrives in the body here, while `cartFrom` reads it from the path.
  if (String(c.get('body').cartId) !== String(buyerOf(world).cart.id))
    throw new Refusal(404, 'This is not your cart');
  const cart = cartOf(world);
  if (!cart.cartProductsCount) throw new Refusal(400, 'Your cart is empty');
  if (!cart.deliveryAddress) throw new Refusal(400, 'Please choose a delivery address');
  // Without a chosen amount the minimum is asked for, such as 244 for a cart of 1,218.
  const paymentDetails = openPayment(world, buyerOf(world).cart.firstPayment ?? cart.minOrderAmount);
  // The cart stays filled for now; it is emptied only when this payment is confirmed.
  const order: BrandOrder = {
    orderId: nextNumber(),
    createdAt: new Date().toISOString(),
    cart,
    amountPaid: 0,
    paymentIds: [paymentDetails.id],
    isPlaced: false,
    storeStatus: 'PENDING',
    orderMessage: '',
  };
  brandOrdersOf(world).unshift(order);
  return c.json({ data: { orderId: order.orderId, paymentDetails } });
});

/**
 * An order that is still waiting for its first payment gives the same 404 as an unknown id.
 */
function brandOrderFrom(c: Context<Demo>, id: unknown): BrandOrder {
  const order = brandOrdersOf(c.get('world')).find(
    (each) => String(each.orderId) === String(id) && each.isPlaced,
  );
  if (!order) throw new Refusal(404, 'There is no such order');
  return order;
}

marketplaceApi.post('/brand-order/payment/create', (c) => {
  const order = brandOrderFrom(c, c.get('body').order_id);
  // Asks for the whole rest: after 244 of 1,218 has been paid, that is 974.
  const paymentDetails = openPayment(c.get('world'), order.cart.amountPayable - order.amountPaid);
  // The confirmation finds the order by this id.
  order.paymentIds.push(paymentDetails.id);
  return c.json({ data: { paymentDetails } });
});

/** An order counts from its first payment on. A payment counts once. */
marketplaceApi.get('/brand-order/payment/success', (c) => {
  const world = c.get('world');
  const id = c.req.query('razorpayOrderId') ?? '';
  // Unplaced orders are searched too, because the first payment is what places an order.
  const order = brandOrdersOf(world).find(({ paymentIds }) => paymentIds.includes(id));
  const payment = findPayment(world, id);
  if (!order || !payment?.paymentId) throw new Refusal(400, 'This payment has not arrived');
  // No refusal, which would tell the app to forget a payment that was made.
  if (standingOf(world, payment) === 'unconfirmed') throw new Refusal(503, 'The bank has not answered yet');
  // Taking the id out is what makes a payment count once. It happens after the checks, so an
  // unconfirmed payment stays in the list and can be confirmed later.
  order.paymentIds = order.paymentIds.filter((each) => each !== id);
  // The payment's amount is in hundredths of a rupee: 24400 adds 244.
  order.amountPaid += payment.amount / 100;
  // Has to run before the flag is set. Later payments for the same order then leave alone what the
  // retailer has put in the cart since.
  if (!order.isPlaced) buyerOf(world).cart.quantities.clear();
  order.isPlaced = true;
  return c.json({ data: { orderId: order.orderId, deliveryAddress: order.cart.deliveryAddress } });
});

const DISPLAY_TEXTS = { PENDING: 'Order placed', ACCEPTED: 'Received', REJECTED: 'Returned' };

marketplaceApi.get('/brand-order/orders', (c) => {
  const placed = brandOrdersOf(c.get('world')).filter(({ isPlaced }) => isPlaced);
  // The logo is taken from the stored cart's first offer, which carries the brand's picture. An
  // order has at least one line, so it has a brand and that offer.
  const rows = placed.map(({ orderId, createdAt, cart, storeStatus }) => ({
    orderId,
    createdAt,
    brand: { name: cart.brand.name, logoUrl: cart.availableOffers[0]?.image },
    products: cart.cartProducts.map(({ productId, imageUrl }) => ({ productId, image: imageUrl })),
    productCount: cart.cartProductsCount,
    payment: { amountPayable: cart.amountPayable },
    store_status: { identifier: storeStatus, displayText: DISPLAY_TEXTS[storeStatus] },
    brand_status: { identifier: 'DELIVERED', displayText: 'Delivered' },
  }));
  return c.json(pageByNext(c, rows, 10));
});

/**
 * Everything but the paid amount and the decision comes from the moment of ordering. The order
 * counts as delivered from the start, so both timeline entries carry the time of creation. With
 * 244 of 1,218 paid, 974 is pending.
 */
function detailsOf({ orderId, createdAt, cart, amountPaid, storeStatus, orderMessage }: BrandOrder) {
  return {
    orderId,
    createdAt,
    brand: cart.brand,
    productCount: cart.cartProductsCount,
    statusTimeline: [
      { status: 'DONE', displayText: 'Order placed', modifiedAt: createdAt },
      { status: 'DONE', displayText: 'Delivered', modifiedAt: createdAt },
    ],
    brandStatus: 'DELIVERED',
    storeStatus,
    orderMessage,
    rejectReasons: ['Products are damaged', 'Products are missing', 'Came too late'],
    payment: {
      mode: cart.paymentPreference,
      billBeforeDiscount: cart.billBeforeDiscount,
      deliveryAmount: cart.deliveryCharges.deliveryAmount,
      overallDiscount: cart.totalSavings,
      amountPayable: cart.amountPayable,
      amountPaid,
      amountPending: cart.amountPayable - amountPaid,
    },
    completePaymentDueInDays: 7,
    retailerProducts: cart.cartProducts,
    appliedOffers: cart.availableOffers.filter(({ isApplied }) => isApplied),
    deliveryAddress: cart.deliveryAddress,
  };
}

// Has to stay below `/brand-order/orders`: Hono tries handlers in the order of registration, and
// `:id` would match "orders" as well.
marketplaceApi.get('/brand-order/:id', (c) =>
  c.json({ data: detailsOf(brandOrderFrom(c, c.req.param('id'))) }),
);

marketplaceApi.patch('/brand-order/:id', (c) => {
  const order = brandOrderFrom(c, c.req.param('id'));
  const { orderStatus, rejectReason } = c.get('body');
  if (orderStatus !== 'ACCEPTED' && orderStatus !== 'REJECTED')
    throw new Refusal(400, 'Accept or reject the order');
  // The first decision is final, whichever it was.
  if (order.storeStatus !== 'PENDING') throw new Refusal(400, 'You have decided already');
  order.storeStatus = orderStatus;
  // A decision without a reason is stored with an empty message.
  order.orderMessage = String(rejectReason ?? '');
  return c.json({ data: detailsOf(order) });
});
