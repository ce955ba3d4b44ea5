import { isAppInstalled } from '@/platform/share';
import { currentText } from '../texts/currentText';
import { errorToast } from './errorToast';

/** Does something with WhatsApp, or says that it isn't on this phone. */
export async function onWhatsApp(action: () => void) {
  const isInstalled = await isAppInstalled('whatsapp');
  if (isInstalled) action();
  else if (isInstalled === null) errorToast();
  else errorToast(currentText('WHATSAPP_NOT_INSTALLED'));
}
