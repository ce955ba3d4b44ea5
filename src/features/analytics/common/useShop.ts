import { useMain } from '@/core/state/hooks';

/** The shop's code and name, for shared messages and events. */
export function useShop() {
  const code = useMain((main) => main.profile?.code);
  const displayName = useMain((main) => main.profile?.displayName);
  return { code, displayName };
}

/** Whether customers can order right now. */
export const useIsDelivering = () =>
  useMain(({ profile }) => Boolean(profile?.onHomeDelivery && profile.isDelivering));
