import * as accountApi from '@/core/api/accountApi';
import type { Calls } from '../../testing';

export const calls: Calls = async (call, { code }) => {
  await call(
    accountApi.storeReferral,
    'POST',
    {},
    {
      shopId: String(code),
      phoneNumber: '8123456789',
      shopCategory: 'Grocery',
      name: '',
      shopName: 'Next door',
    },
  );
  await call(accountApi.storeReferral, 'GET', { shopId: code });
};
