/*
 * Keeps a cart and a list of delivery addresses for each world and serves the routes that read and
 * change them. The stored cart holds just the retailer's choices; `priced` works out lines and
 * totals anew for each answer, and the orders use the same function to record what was bought.
 * Routes with a cart id go through `cartFrom`, which accepts only the id of the current cart. A
 * confirmed first payment replaces that cart, and from then on the old id is refused.
 */
import { Hono } from 'hono';
import type { Data } from '@/core/api/services';
import type {
  BrandCart,
  LocationCopy,
  PaymentPreference,
  RetailerLocation,
} from '@/core/api/types/marketplace';
import type { Demo, DemoContext } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { kept } from '../../worlds/kept';
import { nextNumber } from '../../worlds/numbers';
import type { World } from '../../worlds/world';
import { brandProducts, brands } from './brandApi';

/** The retailer's cart, which holds products of a single brand, and their delivery addresses. */
export const cartApi = new Hono<Demo>();

/**
 * Reaches the app as `error_code`, which sets this refusal apart from the others with status 400.
 */
const OTHER_BRAND_IN_CART = 2001;
const DELIVERY_FEE = 50;
/**
 * Compared with the bill before any offer is taken off.
 */
const FREE_DELIVERY_FROM = 2_000;
/** The share of the total that has to be paid when ordering. */
const FIRST_PAYMENT = 0.2;

/** Offered by every brand. A cart can have one of them applied. */
const OFFERS = [
  { id: 1, name: '5% off the whole order', saving: (bill: number) => Math.round(bill * 0.05) },
  { id: 2, name: '₹100 off for new partners', saving: (bill: number) => Math.min(100, bill) },
];

export interface Cart {
  id: number;
  /** Quantities by product id. */
  quantities: Map<number, number>;
  /**
   * Refers to an entry of `OFFERS`; undefined when none is applied.
   */
  offerId?: number;
  paymentPreference: PaymentPreference;
  /** The amount that the app has sent. It isn't updated when the cart changes. */
  initialPaymentAmount?: number;
  /**
   * A copy and not a reference, so that editing or deleting the address leaves the cart and its
   * orders as they are.
   */
  deliveryAddress?: LocationCopy;
}

export const newCart = (): Cart => ({
  id: nextNumber(),
  quantities: new Map(),
  paymentPreference: 'NOT DEFINED',
});

export const buyerOf = kept((_: World) => ({ cart: newCart(), locations: [] as RetailerLocation[] }));

/**
 * Replaces the numeric `id` by a textual `uid`. The result is a new object, which matters because
 * addresses are edited in place.
 */
export const copyOf = ({ id, ...location }: RetailerLocation): LocationCopy => ({
  ...location,
  uid: String(id),
  localityName: location.locality,
});

/** The cart as the app receives it, with prices, offers and totals. */
export function priced(cart: Cart) {
  // Goes through the product list and not through the map, so the lines keep the list's order
  // however they were added.
  const cartProducts = brandProducts.flatMap((product) => {
    const quantity = cart.quantities.get(product.id);
    if (!quantity) return [];
    const { id, wholeSalePrice, measurementValue, measurementUnit, ...rest } = product;
    const measurementDisplayText = `${measurementValue} ${measurementUnit}`;
    return [
      {
        ...rest,
        productId: id,
        quantity,
        price: wholeSalePrice,
        totalPrice: wholeSalePrice * quantity,
        measurementDisplayText,
      },
    ];
  });
  // The first line can speak for the whole cart because `changeLine` admits a single brand. An
  // empty cart has no brand, and so no delivery fee and no offers.
  const brand = brands.find(({ id }) => id === cartProducts[0]?.brandId);
  const billBeforeDiscount = cartProducts.reduce((sum, { totalPrice }) => sum + totalPrice, 0);
  // On a bill of 1,000 the first offer saves 50 and the second 100. Without an offer the saving is
  // 0.
  const totalSavings = OFFERS.find(({ id }) => id === cart.offerId)?.saving(billBeforeDiscount) ?? 0;
  // A bill of 2,000 with 5% off is still delivered free, although only 1,900 is payable.
  const deliveryAmount = brand && billBeforeDiscount < FREE_DELIVERY_FROM ? DELIVERY_FEE : 0;
  // A bill of 1,000 with 5% off comes to 1,000 - 50 + 50 = 1,000, of which at least 200 is due
  // when ordering.
  const amountPayable = billBeforeDiscount - totalSavings + deliveryAmount;
  return {
    cartId: cart.id,
    brand: brand ? { id: brand.id, name: brand.businessName } : {},
    cartProducts,
    cartProductsCount: cartProducts.length,
    billBeforeDiscount,
    totalSavings,
    deliveryCharges: { deliveryAmount },
    amountPayable,
    minOrderAmount: Math.ceil(amountPayable * FIRST_PAYMENT),
    paymentPreference: cart.paymentPreference,
    availableOffers: brand
      ? OFFERS.map(({ id, name }) => ({ id, name, image: brand.brandImage, isApplied: id === cart.offerId }))
      : [],
    deliveryAddress: cart.deliveryAddress,
  } satisfies BrandCart;
}

/** Returns the retailer's cart, or refuses an id that isn't theirs. */
export function cartFrom(c: DemoContext, cartId: unknown = c.req.param('cartId')): Cart {
  const { cart } = buyerOf(c.get('world'));
  // One id may be text from the path and the other is a number, so both are compared as text.
  if (String(cartId) !== String(cart.id)) throw new Refusal(404, 'This is not your cart');
  return cart;
}

const answerCart = (c: DemoContext) =>
  c.json({ data: priced(buyerOf(c.get('world')).cart) } satisfies Data<BrandCart>);

cartApi.get('/brand-cart', answerCart);

cartApi.post('/brand-cart/:cartId/reset', (c) => {
  const cart = cartFrom(c);
  cart.quantities.clear();
  // The offer goes with the products, while the payment choice and the address survive a reset.
  cart.offerId = undefined;
  return answerCart(c);
});

/**
 * Adding and updating are the same operation: the quantity sent replaces the one in the cart.
 * Sending 10 and then 12 leaves 12, not 22.
 */
function changeLine(c: DemoContext) {
  const { quantities } = cartFrom(c);
  const quantity = Number(c.get('body').quantity);
  const product = brandProducts.find(({ id }) => id === Number(c.get('body').productId));
  // A missing quantity becomes NaN and is refused here, with the same message as an unknown
  // product.
  if (!product || !Number.isInteger(quantity)) throw new Refusal(400, 'There is no such product');
  // Any product that is in the cart tells its brand. This is checked before the map changes, so a
  // refusal leaves the cart untouched.
  const inCart = brandProducts.find(({ id }) => quantities.has(id));
  if (inCart && inCart.brandId !== product.brandId) {
    throw new Refusal(400, 'Your cart holds products of another brand. Replace them?', OTHER_BRAND_IN_CART);
  }
  // Zero has to be handled before the minimum, or a line could never be removed. With a minimum of
  // 6, a quantity of 5 or a negative one is refused and 6 is stored.
  if (quantity === 0) quantities.delete(product.id);
  else if (quantity < product.minimumOrderQuantity)
    throw new Refusal(400, `Please order at least ${product.minimumOrderQuantity}`);
  else quantities.set(product.id, quantity);
  return answerCart(c);
}

cartApi.post('/brand-cart/:cartId/product/add', changeLine);
cartApi.patch('/brand-cart/:cartId/product/update', changeLine);

cartApi.post('/brand-cart/:cartId/offer/add', (c) => {
  const cart = cartFrom(c);
  // The comparison is strict, so the id has to arrive as a number; the text "1" finds no offer.
  const offer = OFFERS.find(({ id }) => id === c.get('body').offerId);
  if (!offer) throw new Refusal(404, 'There is no such offer');
  cart.offerId = offer.id;
  return answerCart(c);
});

cartApi.delete('/brand-cart/:cartId/offer/delete', (c) => {
  const cart = cartFrom(c);
  // Naming an offer that isn't the applied one changes nothing, and the cart is answered as usual.
  if (cart.offerId === c.get('body').offerId) cart.offerId = undefined;
  return answerCart(c);
});

cartApi.patch('/brand-cart/:cartId/payment/update', (c) => {
  const cart = cartFrom(c);
  const { paymentPreference, initialPaymentAmount } = c.get('body');
  if (paymentPreference !== 'CASH' && paymentPreference !== 'DIGITAL')
    throw new Refusal(400, 'Choose how to pay');
  cart.paymentPreference = paymentPreference;
  // Zero, a missing amount and text that isn't a number all become undefined, which stops the
  // order from being created.
  cart.initialPaymentAmount = Number(initialPaymentAmount) || undefined;
  return answerCart(c);
});

function locationFrom(c: DemoContext, id: unknown): RetailerLocation {
  const location = buyerOf(c.get('world')).locations.find((each) => String(each.id) === String(id));
  if (!location) throw new Refusal(404, 'There is no such address');
  return location;
}

cartApi.patch('/brand-cart/:cartId/address-update', (c) => {
  cartFrom(c).deliveryAddress = copyOf(locationFrom(c, c.get('body').locationId));
  return answerCart(c);
});

cartApi.get('/retailer/location', (c) =>
  c.json({ data: buyerOf(c.get('world')).locations } satisfies Data<RetailerLocation[]>),
);

cartApi.post('/retailer/location', (c) => {
  const { locations } = buyerOf(c.get('world'));
  // The order of the fields matters: the body may override the country, but not the id or
  // `isDefault`. Only an address added to an empty list becomes the default.
  const location = {
    country: 'India',
    ...c.get('body'),
    id: nextNumber(),
    isDefault: locations.length === 0,
  };
  locations.push(location);
  return c.json({ data: location });
});

cartApi.patch('/retailer/location/:id', (c) => {
  const location = locationFrom(c, c.req.param('id'));
  // The id is put back last, so a body with another id can't change it.
  Object.assign(location, { ...c.get('body'), id: location.id });
  return c.json({ data: location });
});

cartApi.delete('/retailer/location/:id', (c) => {
  const buyer = buyerOf(c.get('world'));
  const location = locationFrom(c, c.req.param('id'));
  // A cart that uses this address keeps its own copy.
  buyer.locations = buyer.locations.filter((each) => each !== location);
  return c.json({ data: {} });
});
