import type { ViewStyle } from 'react-native';

interface CoveredPage {
  /** How the navigator shows a page on top of the previous one. */
  presentation: 'card' | 'transparentModal';
  /** The style of a page while another page covers it. */
  style: ViewStyle;
}

/** Android detaches a covered page and restores it unchanged. */
export const coveredPage: CoveredPage = { presentation: 'card', style: {} };
