// biome-ignore lint/correctness/useReactNativePlatformComponents: this half is Android's
import { PermissionsAndroid, Platform } from 'react-native';

export type StorageAnswer = 'granted' | 'refused' | 'failed';

export interface Download {
  name: string;
  /** Stands in the phone's notification. */
  description: string;
  mime?: string;
  mediaScannable?: boolean;
}

const ANDROID_10 = 29;
const STORAGE = 'android.permission.WRITE_EXTERNAL_STORAGE';

/** From Android 13 on it is refused without a question; since Android 10 downloads no longer need it. */
export async function askForStorage(reason: { title: string; message: string }): Promise<StorageAnswer> {
  try {
    const answer = await PermissionsAndroid.request(STORAGE, { ...reason, buttonPositive: 'OK' });
    return answer === 'granted' ? 'granted' : 'refused';
  } catch {
    return 'failed';
  }
}

/** Has the phone's download manager fetch an address into the Download folder, and tells whether it arrived. */
export async function saveToDownloads(url: string, { name, ...details }: Download): Promise<boolean> {
  // The manager throws at any other address, in a thread where nobody hears it.
  if (!/^https?:\/\//.test(url)) return false;
  try {
    const { default: blobs } = await import('react-native-blob-util');
    const place = await placeOf(`${blobs.fs.dirs.LegacyDownloadDir}/${name}`);
    const addAndroidDownloads = {
      useDownloadManager: true,
      notification: true,
      title: name,
      ...details,
      ...place,
    };
    await blobs.config({ fileCache: true, addAndroidDownloads }).fetch('GET', url);
    return true;
  } catch {
    return false;
  }
}

/** An old phone that forbids the folder keeps the file in the manager's own, which its Downloads app lists too. */
async function placeOf(path: string) {
  if (Number(Platform.Version) >= ANDROID_10) return { storeInDownloads: true };
  return (await PermissionsAndroid.check(STORAGE)) ? { path } : {};
}
