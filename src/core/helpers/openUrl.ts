import { Config } from '@/core/config';
import { openAppLink, openLink } from '@/platform/links';
import { errorToast } from './errorToast';

const OWN_SCHEMES = [Config.INTENT_SCHEME, Config.PARTNER_SCHEME, 'app'];
/** Addresses come from servers and links; other schemes could start anything on the phone. */
const SCHEMES = ['https', 'http', 'tel', 'mailto', 'sms', 'market'];

/** Opens an address outside the current screen. False: nothing can open it. */
export async function tryUrl(url?: string | null): Promise<boolean> {
  if (!url) return false;
  const scheme = /^([a-z][\w+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? '';
  if (OWN_SCHEMES.includes(scheme)) return openAppLink(url);
  return SCHEMES.includes(scheme) && openLink(url);
}

/** The same, and tells the retailer when nothing can open it. */
export async function openUrl(url?: string | null) {
  if (!(await tryUrl(url))) errorToast();
}
