import type { Service } from '../service';
import { referralApi } from './referralApi';

export const referral: Service = {
  api: [referralApi],
  remoteSettings: { refer_earn_meta: { discountAmount: 100 } },
};
