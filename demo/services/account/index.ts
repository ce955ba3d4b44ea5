import type { Service } from '../service';
import { aadhaarPage } from './aadhaarPage';
import { accountApi, accountOf } from './accountApi';
import { placeApi } from './placeApi';
import { kycRulesPanel, reviewer, reviewPanel } from './reviewer';
import { uploadApi, uploadedFiles } from './uploadApi';

declare module '../service' {
  interface ShopWish {
    isVerificationCallDue?: boolean;
  }
}

export const account: Service = {
  api: [accountApi, uploadApi, placeApi],
  pages: [aadhaarPage, uploadedFiles],
  controls: reviewer,
  shopPanel: reviewPanel,
  worldPanel: kycRulesPanel,
  changeShop(shop, { isVerificationCallDue }) {
    if (isVerificationCallDue !== undefined) accountOf(shop).isVerificationCallDue = isVerificationCallDue;
  },
};
