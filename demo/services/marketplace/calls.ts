/*
 * Runs the functions of the marketplace API in one sequence, from browsing brands to deciding
 * about a delivered order and paying the rest. Later calls use ids and states that earlier ones
 * produce, so the order of the calls matters.
 */
import * as marketplaceApi from '@/core/api/marketplaceApi';
import type { Calls } from '../../testing';
import { pay } from '../settlements/calls';

export const modules = [marketplaceApi];

export const calls: Calls = async (call, { control }) => {
  await call(marketplaceApi.brandBanner);
  const [brand] = (await call(marketplaceApi.brands)).data;
  const { data: products, next } = await call(marketplaceApi.brandProducts, brand.id);
  await call(marketplaceApi.brandProducts, brand.id, next);
  await call(marketplaceApi.brandServiceability, '411038', brand.id);
  await call(marketplaceApi.retailerLocationAdd, undefined, { buildingName: 'Shop 4', pincode: '411038' });
  const [location] = (await call(marketplaceApi.retailerLocation)).data;
  await call(marketplaceApi.retailerLocationPatch, location.id, { landmark: 'By the temple' });

  const { cartId } = (await call(marketplaceApi.cartLoad)).data;
  const productId = products[0].id;
  // Emptied first, so that products of another brand can't get the next call refused.
  await call(marketplaceApi.cartReset, cartId);
  await call(marketplaceApi.cartProductAdd, cartId, { productId, quantity: 10 });
  await call(marketplaceApi.cartProductUpdate, cartId, { productId, quantity: 12 });
  await call(marketplaceApi.cartOfferAdd, cartId, { offerId: 1 });
  await call(marketplaceApi.cartOfferDelete, cartId, { offerId: 1 });
  // An order is refused without an address and an amount to pay, so this call and the next come
  // before `brandOrderCreate`.
  await call(marketplaceApi.cartLocationUpdateCheck, cartId, location.id);
  await call(marketplaceApi.cartPaymentUpdate, cartId, {
    paymentPreference: 'DIGITAL',
    initialPaymentAmount: 100,
  });
  const { paymentDetails } = (await call(marketplaceApi.brandOrderCreate, cartId)).data;
  // The confirmation below is refused until the gateway has received this payment.
  await pay(paymentDetails.id);
  const { orderId } = (await call(marketplaceApi.brandOrderPaymentConfirmation, paymentDetails.id)).data;
  await call(marketplaceApi.brandOrders);
  await call(marketplaceApi.brandOrderDetails, orderId);
  // Completes the remaining brand steps at once; the retailer can't accept an order before that.
  await control('POST', '/brand-orders', { status: 'DELIVERED' });
  await call(marketplaceApi.brandOrderDetailsPatch, orderId, { orderStatus: 'ACCEPTED', rejectReason: '' });
  // Opens a second payment, for what the first 100 rupees left unpaid.
  await call(marketplaceApi.brandOrderPaymentCreate, orderId);
  await call(marketplaceApi.retailerLocationDelete, location.id);
};
