import { Config } from '@/core/config';
import { openAppLink, openLink } from '@/platform/links';
import { errorToast } from './errorToast';

const OWN_SCHEMES = [Config.INTENT_SCHEME, Config.PARTNER_SCHEME, 'app'];
/** Addresses come from servers and links; other schemes could start anything on the phone. */
const SCHEMES = ['https', 'http', 'tel', 'mailto', 'sms', 'market'];

/** Opens an address outside the current screen. False: nothing can open it. */
export async function tryUrl(url?: string | null): Promise<boolean> {
  const scheme = /^([a-z][\w+.-]*):/i.exec(url ?? '')?.[1]?.toLowerCase() ?? '';
  const open = OWN_SCHEMES.includes(scheme) ? openAppLink : SCHEMES.includes(scheme) && openLink;
  return url && open ? open(url) : false;
}

/** The same, and tells the retailer when nothing can open it. */
export async function openUrl(url?: string | null) {
  if (!(await tryUrl(url))) errorToast();
}
