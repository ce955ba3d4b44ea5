import { account } from './account';
import { addressBook } from './addressBook';
import { analytics } from './analytics';
import { catalogue } from './catalogue';
import { customers } from './customers';
import { gateway } from './gateway';
import { help } from './help';
import { home } from './home';
import { marketplace } from './marketplace';
import { offers } from './offers';
import { orders } from './orders';
import { promote } from './promote';
import { referral } from './referral';
import { rewards } from './rewards';
import type { Service } from './service';
import { settlements } from './settlements';
import { signIn } from './signIn';
import { stories } from './stories';

/** A world is filled in this order: the orders need the products that the catalogue creates. */
export const services: Service[] = [
  signIn,
  account,
  catalogue,
  orders,
  home,
  promote,
  stories,
  offers,
  referral,
  rewards,
  customers,
  settlements,
  analytics,
  marketplace,
  help,
  gateway,
  addressBook,
];
