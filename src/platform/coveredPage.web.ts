import type { coveredPage as CoveredPage } from './coveredPage';

/**
 * A browser forgets how far a page was scrolled once it is no longer laid out. So a covered page stays where
 * it is, and is only invisible.
 */
export const coveredPage: typeof CoveredPage = {
  presentation: 'transparentModal',
  style: { visibility: 'hidden' } as object,
};
