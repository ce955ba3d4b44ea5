import { type Envelope, type Method, path } from './http';
import { DATA, DATA_LIST, type Data, getPage, type Id, sendSOA } from './services';
import type {
  Brand,
  BrandBanner,
  BrandCart,
  BrandOrder,
  BrandOrderDetails,
  BrandProduct,
  CartLineBody,
  CartOfferBody,
  CartPaymentBody,
  LocationBody,
  PaymentOrder,
  PlacedBrandOrder,
  ReceiptType,
  RetailerLocation,
} from './types/marketplace';

const PAYMENT_ORDER: Envelope = { data: { paymentDetails: { id: 'value', amount: 'value' } } };

export async function brands(signal?: AbortSignal) {
  return sendSOA<Data<Brand[]>>('GET', '/brand', { signal, needs: DATA_LIST });
}

export async function brandBanner(signal?: AbortSignal) {
  return sendSOA<Data<BrandBanner[]>>('GET', '/brand/banner/', { signal, needs: DATA_LIST });
}

/** The first page, or the one at `next` from the previous page. */
export async function brandProducts(brandId: Id, next = '', signal?: AbortSignal) {
  return getPage<BrandProduct>(next || '/brand/product/', { brand_id: brandId }, signal);
}

export async function cartLoad(signal?: AbortSignal) {
  return sendSOA<Data<BrandCart>>('GET', '/brand-cart', { signal, needs: DATA });
}

export async function cartReset(cartId: Id) {
  return sendSOA<unknown>('POST', path`/brand-cart/${cartId}/reset`);
}

/** Changes the cart and returns the whole cart. */
function changeCart(method: Method, cartId: Id, change: string, body: object) {
  return sendSOA<Data<BrandCart>>(method, path`/brand-cart/${cartId}/` + change, { body, needs: DATA });
}

export const cartProductAdd = (cartId: Id, body: CartLineBody) =>
  changeCart('POST', cartId, 'product/add', body);

export const cartProductUpdate = (cartId: Id, body: CartLineBody) =>
  changeCart('PATCH', cartId, 'product/update', body);

export const cartOfferAdd = (cartId: Id, body: CartOfferBody) =>
  changeCart('POST', cartId, 'offer/add', body);

export const cartOfferDelete = (cartId: Id, body: CartOfferBody) =>
  changeCart('DELETE', cartId, 'offer/delete', body);

export const cartPaymentUpdate = (cartId: Id, body: CartPaymentBody) =>
  changeCart('PATCH', cartId, 'payment/update', body);

export const cartLocationUpdateCheck = (cartId: Id, locationId: Id) =>
  changeCart('PATCH', cartId, 'address-update', { locationId });

/** Creates an order. It only counts once its first payment is confirmed. */
export async function brandOrderCreate(cartId: Id) {
  return sendSOA<Data<PaymentOrder>>('POST', '/brand-order/create', {
    body: { cartId },
    needs: PAYMENT_ORDER,
  });
}

/** Starts a payment for the open amount of an order. */
export async function brandOrderPaymentCreate(orderId: Id) {
  return sendSOA<Data<PaymentOrder>>('POST', '/brand-order/payment/create', {
    body: { order_id: orderId },
    needs: PAYMENT_ORDER,
  });
}

export async function brandOrderPaymentConfirmation(gatewayOrderId: Id) {
  return sendSOA<Data<PlacedBrandOrder>>('GET', '/brand-order/payment/success', {
    query: { razorpayOrderId: gatewayOrderId },
    needs: DATA,
  });
}

export async function brandOrders(next = '', signal?: AbortSignal) {
  return getPage<BrandOrder>(next || '/brand-order/orders', {}, signal);
}

export async function brandOrderDetails(orderId: Id, signal?: AbortSignal) {
  return sendSOA<Data<BrandOrderDetails>>('GET', path`/brand-order/${orderId}`, { signal, needs: DATA });
}

export async function brandOrderDetailsPatch(
  orderId: Id,
  body: { orderStatus: ReceiptType; rejectReason: string },
) {
  return sendSOA<Data<BrandOrderDetails>>('PATCH', path`/brand-order/${orderId}`, { body, needs: DATA });
}

/** Whether the brand delivers to a PIN code. */
export async function brandServiceability(pincode: Id, brandId: Id, signal?: AbortSignal) {
  return sendSOA<Data<{ success?: boolean }>>('GET', path`/brand/serviceability/${pincode}`, {
    query: { brand_id: brandId },
    signal,
    needs: DATA,
  });
}

export async function retailerLocation(signal?: AbortSignal) {
  return sendSOA<Data<RetailerLocation[]>>('GET', '/retailer/location', { signal, needs: DATA_LIST });
}

export async function retailerLocationAdd(locationId?: Id, body: Partial<LocationBody> = {}) {
  const resource = locationId ? path`/retailer/location/${locationId}` : '/retailer/location';
  return sendSOA<unknown>('POST', resource, { body });
}

export async function retailerLocationPatch(locationId: Id, body: Partial<LocationBody>) {
  return sendSOA<unknown>('PATCH', path`/retailer/location/${locationId}`, { body });
}

export async function retailerLocationDelete(locationId: Id) {
  return sendSOA<unknown>('DELETE', path`/retailer/location/${locationId}`, { body: {} });
}
