import { Hono } from 'hono';
import type { ShopCategory, TrainingRequest, VerificationCall } from '@/core/api/types/account';
import { type Demo, MAIN, queriedShop, sendingShop, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { storeTypes } from '../../samples/storeTypes';
import { kept } from '../../worlds/kept';
import { logEvent, type Shop } from '../../worlds/world';
import { checkKyc } from './kycChecks';
import { changeProfile, profileNow } from './profile';

export const accountApi = new Hono<Demo>();

interface Account {
  isVerificationCallDue: boolean;
  isTrainingAsked?: boolean;
}

export const accountOf = kept((shop: Shop): Account => ({ isVerificationCallDue: !shop.isEstablished }));

accountApi.get(`${MAIN}/store/:code`, (c) => c.json(profileNow(shopFrom(c, c.req.param('code')))));

accountApi.patch(`${MAIN}/store/:code`, (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  changeProfile(shop, c.get('body'));
  return c.json(shop.profile);
});

accountApi.get(`${MAIN}/reststoretype/`, (c) =>
  c.json({ results: storeTypes } satisfies { results: ShopCategory[] }),
);

accountApi.patch('/retailer/store/data/:code', (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  const { shopLogo } = c.get('body');
  if (typeof shopLogo !== 'string' || !shopLogo) throw new Refusal(400, 'The photo is missing');
  shop.profile.shopLogo = shopLogo;
  return c.json({ data: { shopLogo } });
});

accountApi.delete('/retailer/account/delete', (c) => {
  if (!c.get('body').deletionReason) throw new Refusal(400, 'The reason is missing');
  c.get('worlds').close(c.get('world'));
  return c.json({ data: { message: 'The account is deleted' } });
});

accountApi.get('/store/store-relisting/:code', (c) => {
  const { profile } = shopFrom(c, c.req.param('code'));
  profile.isDelistedStore = false;
  profile.isDelivering = true;
  return c.json({ data: { message: 'Your shop is listed again' } });
});

accountApi.get(`${MAIN}/shopsignupcallverification/:code`, (c) => {
  const { isVerificationCallDue } = accountOf(shopFrom(c, c.req.param('code')));
  return c.json({
    status: isVerificationCallDue ? 'VerificationPending' : 'VerificationDone',
  } satisfies VerificationCall);
});

accountApi.post(`${MAIN}/shopsignupcallverification/:code`, (c) => {
  const { profile } = shopFrom(c, c.req.param('code'));
  logEvent(c.get('world'), 'call', { to: profile.phoneNumber, about: 'verification of the shop' });
  return c.json({ status: true } satisfies VerificationCall);
});

accountApi.post(`${MAIN}/logtranning/`, (c) => {
  const account = accountOf(sendingShop(c));
  const isFirst = !account.isTrainingAsked;
  account.isTrainingAsked = true;
  return c.json({ status: isFirst } satisfies TrainingRequest);
});

accountApi.get(`${MAIN}/kycverification/`, (c) => c.json(checkKyc(queriedShop(c), c.req.query())));
