import { path } from './http';
import { DATA, DATA_LIST, type Data, getPage, type Id, sendSOA } from './services';
import type { BrandBanner, CartDetails, RetailerLocation } from './types/marketplace';

/** Brands, and the retailer's cart, orders and delivery addresses with them. */

export async function brands<Brand>(signal?: AbortSignal) {
  return sendSOA<Data<Brand[]>>('GET', '/brand', { signal });
}

export async function brandBanner(signal?: AbortSignal) {
  return sendSOA<Data<BrandBanner[]>>('GET', '/brand/banner/', { signal, needs: DATA_LIST });
}

/** The first page, or the one that the page before named as its `next`. */
export async function brandProducts<BrandProduct>(brandId: Id, next = '', signal?: AbortSignal) {
  return getPage<BrandProduct>(next || '/brand/product/', { brand_id: brandId }, signal);
}

export async function cartLoad(signal?: AbortSignal) {
  return sendSOA<Data<CartDetails>>('GET', '/brand-cart', { signal, needs: DATA });
}

export async function cartReset(cartId: Id, signal?: AbortSignal) {
  return sendSOA('POST', path`/brand-cart/${cartId}/reset`, { signal });
}

export async function cartProductAdd(cartId: Id, body: object, signal?: AbortSignal) {
  return sendSOA<Data<CartDetails>>('POST', path`/brand-cart/${cartId}/product/add`, {
    body,
    signal,
    needs: DATA,
  });
}

export async function cartProductUpdate(cartId: Id, body: object, signal?: AbortSignal) {
  return sendSOA<Data<CartDetails>>('PATCH', path`/brand-cart/${cartId}/product/update`, {
    body,
    signal,
    needs: DATA,
  });
}

export async function cartOfferAdd(cartId: Id, body: object, signal?: AbortSignal) {
  return sendSOA<Data<CartDetails>>('POST', path`/brand-cart/${cartId}/offer/add`, {
    body,
    signal,
    needs: DATA,
  });
}

export async function cartOfferDelete(cartId: Id, body: object, signal?: AbortSignal) {
  return sendSOA<Data<CartDetails>>('DELETE', path`/brand-cart/${cartId}/offer/delete`, {
    body,
    signal,
    needs: DATA,
  });
}

export async function cartPaymentUpdate(cartId: Id, body: object, signal?: AbortSignal) {
  return sendSOA<Data<CartDetails>>('PATCH', path`/brand-cart/${cartId}/payment/update`, {
    body,
    signal,
    needs: DATA,
  });
}

export async function cartLocationUpdateCheck(cartId: Id, locationId: Id, signal?: AbortSignal) {
  return sendSOA<Data<CartDetails>>('PATCH', path`/brand-cart/${cartId}/address-update`, {
    body: { locationId },
    signal,
    needs: DATA,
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
  return getPage<BrandOrder>(next || '/brand-order/orders', {}, signal);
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

export async function retailerLocation(signal?: AbortSignal) {
  return sendSOA<Data<RetailerLocation[]>>('GET', '/retailer/location', { signal, needs: DATA_LIST });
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
