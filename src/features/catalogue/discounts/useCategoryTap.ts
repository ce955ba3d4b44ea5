import { screenNames } from '@/core/services/eventNames';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';

/** Returns a function that reports the press of a button, with the shop and the category. */
export function useCategoryTap(categoryId: string, screen: string = screenNames.PRODUCTS) {
  const code = useMain((main) => main.profile?.code);
  const name = useMain((main) => main.profile?.displayName);
  return (button: string, context: TrackingRecord = {}) =>
    trackTap({ button, screen, 'Store Id': code, 'Store Name': name, Category: categoryId, ...context });
}
