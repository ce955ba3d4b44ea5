import { path } from './http';
import { getNextRecords } from './orderApi';
import { type Data, type Id, sendSOA } from './services';

/** Brands, and the retailer's cart, orders and delivery addresses with them. */

export async function brands<Brand>(signal?: AbortSignal) {
  return sendSOA<Data<Brand[]>>('GET', '/brand', { signal });
}

export async function brandBanner<Banner>(signal?: AbortSignal) {
  return sendSOA<Data<Banner[]>>('GET', '/brand/banner/', { signal });
}

/** The first page, or the one that the page before named as its `next`. */
export async function brandProducts<BrandProduct>(brandId: Id, next = '', signal?: AbortSignal) {
  return getNextRecords<BrandProduct>(next || '/brand/product/', { brand_id: brandId }, signal);
}

export async function cartLoad<Cart>(signal?: AbortSignal) {
  return sendSOA<Data<Cart>>('GET', '/brand-cart', { signal });
}

export async function cartReset(cartId: Id, signal?: AbortSignal) {
  return sendSOA('POST', path`/brand-cart/${cartId}/reset`, { signal });
}

export async function cartProductAdd<Cart>(cartId: Id, body: object, signal?: AbortSignal) {
  return sendSOA<Data<Cart>>('POST', path`/brand-cart/${cartId}/product/add`, { body, signal });
}

export async function cartProductUpdate<Cart>(cartId: Id, body: object, signal?: AbortSignal) {
  return sendSOA<Data<Cart>>('PATCH', path`/brand-cart/${cartId}/product/update`, { body, signal });
}

export async function cartOfferAdd<Cart>(cartId: Id, body: object, signal?: AbortSignal) {
  return sendSOA<Data<Cart>>('POST', path`/brand-cart/${cartId}/offer/add`, { body, signal });
}

export async function cartOfferDelete<Cart>(cartId: Id, body: object, signal?: AbortSignal) {
  return sendSOA<Data<Cart>>('DELETE', path`/brand-cart/${cartId}/offer/delete`, { body, signal });
}

export async function cartPaymentUpdate<Cart>(cartId: Id, body: object, signal?: AbortSignal) {
  return sendSOA<Data<Cart>>('PATCH', path`/brand-cart/${cartId}/payment/update`, { body, signal });
}

export async function cartLocationUpdateCheck<Cart>(cartId: Id, locationId: Id, signal?: AbortSignal) {
  return sendSOA<Data<Cart>>('PATCH', path`/brand-cart/${cartId}/address-update`, {
    body: { locationId },
    signal,
  });
}

/** What the payment gateway's checkout is opened with. */
export interface PaymentDetails {
  amount: number;
  id: string;
}

export async function brandOrderCreate<BrandOrder = unknown>(cartId: Id, signal?: AbortSignal) {
  return sendSOA<Data<BrandOrder & { paymentDetails: PaymentDetails }>>('POST', '/brand-order/create', {
    body: { cartId },
    signal,
  });
}

/** Starts the payment of what is still due on an order. */
export async function brandOrderPaymentCreate(orderId: Id, signal?: AbortSignal) {
  return sendSOA<Data<{ paymentDetails: PaymentDetails }>>('POST', '/brand-order/payment/create', {
    body: { order_id: orderId },
    signal,
  });
}

export async function brandOrderPaymentConfirmation<BrandOrder>(gatewayOrderId: Id, signal?: AbortSignal) {
  return sendSOA<Data<BrandOrder>>('GET', '/brand-order/payment/success', {
    query: { razorpayOrderId: gatewayOrderId },
    signal,
  });
}

export async function brandOrders<BrandOrder>(next = '', signal?: AbortSignal) {
  return getNextRecords<BrandOrder>(next || '/brand-order/orders', {}, signal);
}

export async function brandOrderDetails<Details>(orderId: Id, signal?: AbortSignal) {
  return sendSOA<Data<Details>>('GET', path`/brand-order/${orderId}`, { signal });
}

export async function brandOrderDetailsPatch<Details>(
  orderId: Id,
  body: { orderStatus: 'ACCEPTED' | 'REJECTED'; rejectReason?: string },
  signal?: AbortSignal,
) {
  return sendSOA<Data<Details>>('PATCH', path`/brand-order/${orderId}`, { body, signal });
}

/** Whether the brand delivers to that pincode. */
export async function brandServiceability(pincode: Id, brandId: Id, signal?: AbortSignal) {
  return sendSOA<Data<{ success: boolean }>>('GET', path`/brand/serviceability/${pincode}`, {
    query: { brand_id: brandId },
    signal,
  });
}

export async function retailerLocation<RetailerLocation>(signal?: AbortSignal) {
  return sendSOA<Data<RetailerLocation[]>>('GET', '/retailer/location', { signal });
}

export async function retailerLocationAdd(locationId?: Id, body: object = {}, signal?: AbortSignal) {
  const resource = locationId ? path`/retailer/location/${locationId}` : '/retailer/location';
  return sendSOA('POST', resource, { body, signal });
}

export async function retailerLocationPatch(locationId: Id, body: object = {}, signal?: AbortSignal) {
  return sendSOA('PATCH', path`/retailer/location/${locationId}`, { body, signal });
}

export async function retailerLocationDelete(locationId: Id, body: object = {}, signal?: AbortSignal) {
  return sendSOA('DELETE', path`/retailer/location/${locationId}`, { body, signal });
}
