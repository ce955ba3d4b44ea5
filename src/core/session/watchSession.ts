import type { Store } from '@reduxjs/toolkit';
import { type RootState, stateStore } from '@/core/state/store';

/**
 * For work that may outlast its screen: says whether the same retailer is still signed in, and still in the
 * same shop.
 */
export function watchSession(store: Pick<Store<RootState>, 'getState'> = stateStore) {
  const now = () => store.getState().main;
  const { signOuts, shopChanges } = now();
  const isSameRetailer = () => now().signOuts === signOuts;
  return { isSameRetailer, isSameShop: () => isSameRetailer() && now().shopChanges === shopChanges };
}
