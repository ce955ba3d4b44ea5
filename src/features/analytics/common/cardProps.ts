import type { ReactNode } from 'react';
import type { AnalyticsRange } from '@/core/api/types/analytics';

/** The props that every card of the dashboard gets, beside its own data. */
export interface CardProps {
  /** The button that plays the card's spoken explanation, or its countdown while it plays. */
  speaker: ReactNode;
  /** The period of the figures, passed on to the card's detail screen. */
  range: AnalyticsRange;
}
