/** The navigator writes its own addresses later, so the one that was opened is read at once. */
const openedAt = window.location.href;

export async function openLink(url: string): Promise<boolean> {
  if (!/^https?:/i.test(url)) {
    window.location.href = url; // a mail or phone program takes over, the page stays
    return true;
  }
  const page = window.open(url, '_blank');
  if (page) page.opener = null;
  return page !== null;
}

/** No browser knows the app's schemes; what follows them is the address of a screen. */
export async function openAppLink(url: string): Promise<boolean> {
  window.location.assign(`/${url.replace(/^(app:\/\/[^/]*\/|[\w.-]+:\/\/)/i, '')}`);
  return true;
}

export async function openAppSettings(): Promise<boolean> {
  return false;
}

export async function openedLink(): Promise<string | null> {
  const { pathname, search } = new URL(openedAt);
  return pathname === '/' && !search ? null : openedAt;
}
