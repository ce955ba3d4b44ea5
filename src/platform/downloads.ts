// biome-ignore lint/correctness/useReactNativePlatformComponents: this half is Android's
import { PermissionsAndroid, Platform } from 'react-native';

export type StorageAnswer = 'granted' | 'refused' | 'failed';

export interface Download {
  name: string;
  /** Shown in the phone's download notification. */
  description: string;
  mime?: string;
  mediaScannable?: boolean;
}

const ANDROID_10 = 29;
const STORAGE = 'android.permission.WRITE_EXTERNAL_STORAGE';

/**
 * Asks for the storage permission. Android 10 and later don't need it for downloads, and from Android 13 on it is
 * always refused.
 */
export async function askForStorage(reason: { title: string; message: string }): Promise<StorageAnswer> {
  try {
    const answer = await PermissionsAndroid.request(STORAGE, { ...reason, buttonPositive: 'OK' });
    return answer === 'granted' ? 'granted' : 'refused';
  } catch {
    return 'failed';
  }
}

/** Downloads an address to the Download folder with the phone's download manager. Resolves to whether that worked. */
export async function saveToDownloads(url: string, { name, ...details }: Download): Promise<boolean> {
  // For any other address the download manager throws on another thread, where the error can't be caught.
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

/**
 * On old phones without the storage permission the download manager uses its own folder, which the Downloads app
 * shows too.
 */
async function placeOf(path: string) {
  if (Number(Platform.Version) >= ANDROID_10) return { storeInDownloads: true };
  return (await PermissionsAndroid.check(STORAGE)) ? { path } : {};
}
