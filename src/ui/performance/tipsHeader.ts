const GOLD = ['#FDC559', '#D08F10'] as const;
const GREEN = ['#00B633', '#5DCA08'] as const;
const RED = ['#FF4141', '#FE9878'] as const;

/** Messages of the premium ticker. The server has only one version of their tips. */
const MESSAGES = ['nonpremiumshop', 'premiumshop', 'customermotivation1', 'customermotivation2'];

/** Whether to load the tips for a metric that is already good. */
export const asksForGreenTips = (matrixType: string, isGreen: boolean) =>
  isGreen && !MESSAGES.includes(matrixType);

export function headerColors(matrixType: string, isGreen: boolean) {
  if (matrixType === 'nonpremiumshop') return GOLD;
  return isGreen || matrixType === 'premiumshop' ? GREEN : RED;
}
