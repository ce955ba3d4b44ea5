import { useMain } from '@/core/state/hooks';

/** Whether customers can order right now. */
export const useIsDelivering = () =>
  useMain(({ profile }) => Boolean(profile?.onHomeDelivery && profile.isDelivering));
