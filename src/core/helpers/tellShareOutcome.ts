import type { ShareOutcome } from '@/platform/share';
import { currentText } from '../texts/currentText';
import { errorToast } from './errorToast';

/** Says why nothing was shared. Whoever shared or changed their mind knows it already. */
export function tellShareOutcome(outcome: ShareOutcome) {
  if (outcome === 'no picture') errorToast();
  if (outcome === 'not possible') errorToast(currentText('SHARING_NOT_POSSIBLE'), false);
}
