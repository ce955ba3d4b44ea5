import { useMain } from '@/core/state/hooks';

/** The shop's fields in the events of the help widgets. */
export function useShopOfEvents() {
  const profile = useMain((main) => main.profile);
  return { storeId: profile?.code, storeName: profile?.displayName, phoneNumber: profile?.phoneNumber };
}
