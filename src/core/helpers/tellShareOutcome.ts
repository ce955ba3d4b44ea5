import { currentText } from '@/core/texts/currentText';
import type { ShareOutcome } from '@/platform/share';
import { errorToast } from './errorToast';

/** Shows a toast if sharing failed. Success and a cancelled share need none. */
export function tellShareOutcome(outcome: ShareOutcome) {
  if (outcome === 'no picture') errorToast();
  if (outcome === 'not possible') errorToast(currentText('SHARING_NOT_POSSIBLE'), false);
}
