import { Refusal } from '../../http/refusals';
import { recordsIn } from '../../worlds/world';
import type { Service } from '../service';
import { customerApi } from './customerApi';
import { bookOf, byNumber, type KnownCustomer } from './customers';
import { remoteSettings } from './freeSms';
import { allowanceOf, freeSmsApi } from './freeSmsApi';

declare module '../service' {
  interface ShopWish {
    /** Replaces the sample's customers without orders. People with an order are always customers. */
    customers?: KnownCustomer[];
    /** How many free SMS remain for today. */
    freeSmsLeft?: number;
  }
}

export const customers: Service = {
  api: [customerApi, freeSmsApi],
  remoteSettings,
  changeShop(shop, wish) {
    if (wish.customers) {
      const known = recordsIn<KnownCustomer>(wish.customers, 'customers');
      if (!known.every(({ phoneNumber }) => typeof phoneNumber === 'string'))
        throw new Refusal(400, 'Each customer needs a phone number, as a text');
      bookOf(shop).known = byNumber(known);
    }
    if (wish.freeSmsLeft !== undefined) allowanceOf(shop).left = Number(wish.freeSmsLeft) || 0;
  },
};
