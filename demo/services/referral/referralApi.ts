import { Hono } from 'hono';
import type { ShopReferrals } from '@/core/api/types/referral';
import { type Demo, MAIN, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { kept } from '../../worlds/kept';
import { nextNumber } from '../../worlds/numbers';
import type { Shop } from '../../worlds/world';

export const referralApi = new Hono<Demo>();

interface Referral {
  id: number;
  shopName: string;
  status: string;
  phoneNumber: unknown;
}

const referralsOf = kept((_: Shop): Referral[] => []);

referralApi.get(`${MAIN}/storereferral/`, (c) => {
  const referrals = referralsOf(shopFrom(c, c.req.query('shopId')));
  return c.json({ count: referrals.length, results: referrals } satisfies ShopReferrals);
});

referralApi.post(`${MAIN}/storereferral/`, (c) => {
  const { shopId, phoneNumber, shopName, name } = c.get('body');
  const referrals = referralsOf(shopFrom(c, String(shopId ?? '')));
  if (!/^[6-9]\d{9}$/.test(String(phoneNumber))) throw new Refusal(400, 'Please enter a valid mobile number');
  if (
    c.get('worlds').ofPhone(String(phoneNumber)) ||
    referrals.some((each) => each.phoneNumber === phoneNumber)
  ) {
    throw new Refusal(400, 'This shopkeeper has already been referred');
  }
  const shopNamed = String(shopName || name || 'New shop');
  referrals.unshift({ id: nextNumber(), shopName: shopNamed, status: 'Waiting', phoneNumber });
  return c.json({ status: true });
});
