import type { CoachMarkEntry, CoachMarks } from './types';

export const coachMarkScreens = [
  'Store',
  'MyStore',
  'SmartCatalogues',
  'PopularProducts',
  'PriceRecommendation',
  'PriceSuggestion',
  'ProductRecommendation',
  'Settlements',
  'ReconciledDetails',
  'NewOrders',
  'PendingOrder',
  'WaitingForPayment',
  'SlideToDispatchOrder',
  'SlideToDeliverOrder',
  'ShopCard',
  'Reviews',
] as const;

export type CoachMarkScreen = (typeof coachMarkScreens)[number];

/**
 * Completes the stored record of the tours. The first step of `Store` explains the shop's set-up, so a shop
 * that is already set up skips it.
 */
export function normalizeCoachMarks(stored: CoachMarks | null | undefined, isSetUp: boolean): CoachMarks {
  return Object.fromEntries(
    coachMarkScreens.map((screen): [CoachMarkScreen, CoachMarkEntry] => {
      const entry = stored?.[screen];
      if (Number.isFinite(entry?.count)) return [screen, entry as CoachMarkEntry];
      return [screen, { count: screen === 'Store' && isSetUp ? 1 : 0, lastCheck: null }];
    }),
  );
}
