import { getInstallReferrerAsync } from 'expo-application';
import { Linking } from 'react-native';

const succeeds = (opening: Promise<unknown>) =>
  opening.then(
    () => true,
    () => false,
  );

/** Resolves to false if no app opens the address. */
// Don't ask `canOpenURL` first, which would need every scheme in the manifest.
export const openLink = (url: string): Promise<boolean> => succeeds(Linking.openURL(url));

/** Opens a deep link of this app, such as "kirovo-partner://orders". */
export const openAppLink = openLink;

/** Opens the app's page in the phone's settings, where permissions can be granted. False if there is none. */
export const openAppSettings = (): Promise<boolean> => succeeds(Linking.openSettings());

/** The link that opened the app or led to its installation. Null if there was none. */
export async function openedLink(): Promise<string | null> {
  return (await Linking.getInitialURL().catch(() => null)) ?? installLink();
}

/** After an installation from a shared link, the link is known only to the store, as the install referrer. */
async function installLink(): Promise<string | null> {
  const referrer = await getInstallReferrerAsync().catch(() => '');
  const isFromLink = referrer.includes('utm_') && !referrer.includes('utm_medium=organic');
  return isFromLink ? `?${referrer}` : null;
}
