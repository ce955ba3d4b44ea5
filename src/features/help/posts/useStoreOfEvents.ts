import { useMain } from '@/core/state/hooks';

/** The shop's fields in the events of the knowledge centre. */
export function useStoreOfEvents() {
  const profile = useMain((main) => main.profile);
  return { 'Store Name': profile?.displayName, 'Store Id': profile?.code };
}
