export async function openLink(url: string): Promise<boolean> {
  if (!/^https?:/i.test(url)) {
    window.location.href = url; // a mail or phone program takes over, the page stays
    return true;
  }
  const page = window.open(url, '_blank');
  if (page) page.opener = null;
  return page !== null;
}

/** Browsers can't open the app's own URL schemes, but the rest of such a link is the path of a screen. */
export async function openAppLink(url: string): Promise<boolean> {
  window.location.assign(`${window.location.origin}/${url.replace(/^(app:\/\/[^/]*\/|[\w.-]+:\/\/)/i, '')}`);
  return true;
}

export async function openAppSettings(): Promise<boolean> {
  return false;
}

/** Has to be called at the start, because the navigator changes the address later. */
export async function openedLink(): Promise<string | null> {
  const { href, pathname, search } = window.location;
  return pathname === '/' && !search ? null : href;
}
