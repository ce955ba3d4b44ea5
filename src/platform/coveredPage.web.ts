import type { coveredPage as CoveredPage } from './coveredPage';

/**
 * A browser loses the scroll position of a page that isn't laid out. So a covered page stays laid out and is only
 * made invisible.
 */
export const coveredPage: typeof CoveredPage = {
  presentation: 'transparentModal',
  style: { visibility: 'hidden' } as object,
};
