import { useMain } from '@/core/state/hooks';

/** The shop, as the events of the help widgets name it. */
export function useShopOfEvents() {
  const profile = useMain((main) => main.profile);
  return { storeId: profile?.code, storeName: profile?.displayName, phoneNumber: profile?.phoneNumber };
}
