import type { ViewStyle } from 'react-native';

interface CoveredPage {
  /** How the navigator puts a page over the one before. */
  presentation: 'card' | 'transparentModal';
  /** Lies over a page while another one covers it. */
  style: ViewStyle;
}

/** A phone takes a covered page away and brings it back as it was. */
export const coveredPage: CoveredPage = { presentation: 'card', style: {} };
