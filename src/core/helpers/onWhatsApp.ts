import { currentText } from '@/core/texts/currentText';
import { isAppInstalled } from '@/platform/share';
import { errorToast } from './errorToast';

/** Runs an action that needs WhatsApp, or says that WhatsApp isn't installed. */
export async function onWhatsApp(action: () => void) {
  const isInstalled = await isAppInstalled('whatsapp');
  if (isInstalled) action();
  else if (isInstalled === null) errorToast();
  else errorToast(currentText('WHATSAPP_NOT_INSTALLED'));
}
