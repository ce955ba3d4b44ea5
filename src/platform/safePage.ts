/**
 * Hosts where the demo marketplace may use http: this machine, the configured host, and the host that served the web
 * app.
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

/** Whether a page may be shown inside the app. It needs https, so that nobody on the network can read or change it. */
export function isSafePage(address: string): boolean {
  try {
    const { protocol, hostname } = new URL(address);
    return protocol === 'https:' || (protocol === 'http:' && DEMO_HOSTS.includes(hostname));
  } catch {
    return false;
  }
}
