import { stateStore } from '@/core/state/store';

/** For work that goes on after its screen has closed: tells whether it still is for the one who began it. */
export function watchSession() {
  const now = () => stateStore.getState().main;
  const { signOuts, shopChanges } = now();
  const isSameRetailer = () => now().signOuts === signOuts;
  return { isSameRetailer, isSameShop: () => isSameRetailer() && now().shopChanges === shopChanges };
}
