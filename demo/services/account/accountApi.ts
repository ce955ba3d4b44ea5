import { Hono } from 'hono';
import type { ShopCategory, TrainingRequest, VerificationCall } from '@/core/api/types/account';
import { type Demo, queriedShop, sendingShop, shopFrom } from '../../http/context';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { storeTypes } from '../../samples/storeTypes';
import { kept } from '../../worlds/kept';
import { isRecord, logEvent, type Shop } from '../../worlds/world';
import { checkKyc } from './kycChecks';
import { changeProfile } from './profile';

const MAIN = '/homedelivery/v1';

export const accountApi = new Hono<Demo>();

interface Account {
  /** What the shop tells its customers about itself, answer by answer. */
  story?: Record<string, unknown>;
  isVerificationCallDue: boolean;
  isTrainingAsked?: boolean;
}

export const accountOf = kept((shop: Shop): Account => ({ isVerificationCallDue: !shop.isEstablished }));

accountApi.get(`${MAIN}/store/:code`, (c) => c.json(shopFrom(c, c.req.param('code')).profile));

accountApi.patch(`${MAIN}/store/:code`, (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  changeProfile(shop, c.get('body'));
  return c.json(shop.profile);
});

accountApi.get(`${MAIN}/reststoretype/`, (c) =>
  c.json({
    results: storeTypes.map(({ colour, ...type }) => ({
      ...type,
      image: pictureOf('shop', colour, type.displayName),
    })),
  } satisfies { results: ShopCategory[] }),
);

accountApi.patch('/retailer/store/data/:code', (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  const { shopLogo } = c.get('body');
  if (typeof shopLogo === 'string') shop.profile.shopLogo = shopLogo;
  return c.json({ data: { shopLogo: shop.profile.shopLogo } });
});

const STORY_PAGES = [
  'YEAR_OF_ESTABLISHMENT',
  'STORY',
  'IMPORTANCE',
  'GOALS',
  'PROFILE_PHOTO',
  'SHOP_IMAGES',
  'SHOP_VIDEOS',
];

accountApi.get('/retailer/store/bio/:code', (c) => {
  const { story } = accountOf(shopFrom(c, c.req.param('code')));
  return c.json({ data: story ?? { message: 'store not found with this store id' } });
});

accountApi.patch('/retailer/store/bio/:code', (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  const body = c.get('body');
  const answers = 'question' in body ? [body] : Object.values(body);
  const story: Record<string, unknown> = { ...accountOf(shop).story, isCreated: true };
  for (const answer of answers.filter(isRecord)) {
    if (STORY_PAGES.includes(String(answer.question))) story[String(answer.question)] = answer;
  }
  story.currentPage = STORY_PAGES.find((page) => !(page in story)) ?? 'ALL_DONE';
  accountOf(shop).story = story;
  return c.json({ data: story });
});

accountApi.delete('/retailer/account/delete', (c) => {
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
