import * as offerApi from '@/core/api/offerApi';
import type { Calls } from '../../testing';

export const calls: Calls = async (call) => {
  const [{ uid }] = (await call(offerApi.offerCards, 'GET', { banner_type: 'B2B_OFFER' })).results;
  await call(offerApi.offerCards, 'GET', {}, undefined, uid);
  await call(offerApi.offerCards, 'POST', {}, { offerCardId: uid });
};
