import { isAppInstalled } from '@/platform/share';
import { currentText } from './currentText';
import { errorToast } from './errorToast';

/** Does something with WhatsApp, or says that it isn't on this phone. */
export async function onWhatsApp(action: () => void) {
  if (await isAppInstalled('whatsapp')) action();
  else errorToast(currentText('WHATSAPP_NOT_INSTALLED'));
}
