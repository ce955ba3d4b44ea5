import { useMain } from '@/core/state/hooks';

/** The shop, as the events of the knowledge centre name it. */
export function useStoreOfEvents() {
  const profile = useMain((main) => main.profile);
  return { 'Store Name': profile?.displayName, 'Store Id': profile?.code };
}
