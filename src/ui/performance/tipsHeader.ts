const GOLD = ['#FDC559', '#D08F10'] as const;
const GREEN = ['#00B633', '#5DCA08'] as const;
const RED = ['#FF4141', '#FE9878'] as const;

/** The messages of the premium ticker open tips of their own, which the server has in one version only. */
const MESSAGES = ['nonpremiumshop', 'premiumshop', 'customermotivation1', 'customermotivation2'];

/** Whether to ask for the tips that keep a good metric good. */
export const asksForGreenTips = (matrixType: string, isGreen: boolean) =>
  isGreen && !MESSAGES.includes(matrixType);

export function headerColors(matrixType: string, isGreen: boolean) {
  if (matrixType === 'nonpremiumshop') return GOLD;
  return isGreen || matrixType === 'premiumshop' ? GREEN : RED;
}
