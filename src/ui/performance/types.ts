/** How the shop does in one respect, as the marketplace counts it. */
export interface StorePerfIndicator {
  id: string;
  displayText: string;
  rate: string;
  color: string;
  borderColor: string;
  backgroundColor: string;
  showDetails: boolean;
}

/** How to do better in one respect. */
export interface PerformanceTip {
  tagHeader?: string;
  heading?: string;
  /** One tip a line. */
  tip?: string;
  videoLink?: string;
  videoTitle?: string;
}

/** A message that runs below the tiles. */
export interface PremiumTickerItem {
  id: string;
  /** The words between `<b>` and `</b>` stand out. */
  text?: string | null;
  /** The colours of its gradient, as text: `['#FDC559', '#D08F10']`. */
  background: string;
}
