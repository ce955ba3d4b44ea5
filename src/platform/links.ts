import { getInstallReferrerAsync } from 'expo-application';
import { Linking } from 'react-native';

const succeeds = (opening: Promise<unknown>) =>
  opening.then(
    () => true,
    () => false,
  );

/** False: nothing on the phone opens such an address. */
// Asking the phone first would need every scheme in the manifest; a refusal tells the same.
export const openLink = (url: string): Promise<boolean> => succeeds(Linking.openURL(url));

/** Opens a link of this app's own, such as "kirovo-partner://orders". */
export const openAppLink = openLink;

/** The app's page in the phone's settings, where permissions are given back. False where there is none. */
export const openAppSettings = (): Promise<boolean> => succeeds(Linking.openSettings());

/** The link through which the app was opened or installed, null when there was none. */
export async function openedLink(): Promise<string | null> {
  return (await Linking.getInitialURL().catch(() => null)) ?? installLink();
}

/** Whoever installs the app from a shared link opens it from its icon: then only the store knows of the link. */
async function installLink(): Promise<string | null> {
  const referrer = await getInstallReferrerAsync().catch(() => '');
  const isFromLink = referrer.includes('utm_') && !referrer.includes('utm_medium=organic');
  return isFromLink ? `?${referrer}` : null;
}
