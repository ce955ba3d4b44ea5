/**
 * The demo marketplace may speak http: it runs on this machine, where the setting says, or where a browser
 * has the app from.
 */
const DEMO_HOSTS = [
  'localhost',
  '127.0.0.1',
  '10.0.2.2',
  hostOf(process.env.EXPO_PUBLIC_DEMO_URL),
  typeof window === 'undefined' ? undefined : window.location?.hostname,
];

function hostOf(address: string | undefined): string | undefined {
  return address?.replace(/^\w+:\/\//, '').split(/[:/]/)[0];
}

/** Whether the app shows the page inside itself: pages on the way to it must not be readable or changeable. */
export function isSafePage(address: string): boolean {
  try {
    const { protocol, hostname } = new URL(address);
    return protocol === 'https:' || (protocol === 'http:' && DEMO_HOSTS.includes(hostname));
  } catch {
    return false;
  }
}
