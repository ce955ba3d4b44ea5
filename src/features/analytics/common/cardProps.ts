import type { ReactNode } from 'react';
import type { AnalyticsRange } from '@/core/api/types/analytics';

/** What the dashboard gives each of its cards, beside the card's answer. */
export interface CardProps {
  /** The speaker that explains the card, or its countdown. */
  speaker: ReactNode;
  /** The period of the figures, for the screen behind the card. */
  range: AnalyticsRange;
}
