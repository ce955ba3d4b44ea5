import { currentText } from '@/core/texts/currentText';
import { type Picture, takePicture } from '@/platform/pictures';
import { errorToast } from './errorToast';

/**
 * Lets the retailer take or choose a picture. Returns null if there is none; a toast has reported any
 * failure.
 */
export async function pickPicture(fromLibrary: boolean, maxSize = 700): Promise<Picture | null> {
  const outcome = await takePicture(fromLibrary ? 'gallery' : 'camera', maxSize);
  if (outcome.kind === 'no permission') errorToast(currentText('PERMISSION_DENIED'));
  if (outcome.kind === 'failed') errorToast(outcome.message);
  return outcome.kind === 'taken' ? outcome.picture : null;
}
