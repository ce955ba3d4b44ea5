import { Platform } from 'react-native';
import { sizeOf } from './files';
import type { PictureSource } from './pictures';

/** A video that the retailer recorded or chose. It may be far too large to read. */
export interface Video {
  uri: string;
  fileName: string;
  type: string;
  /** 0 when unknown, like `bytes`. */
  seconds: number;
  bytes: number;
}

type Failed = { kind: 'failed'; message: string };
const failed = (error: unknown): Failed => ({
  kind: 'failed',
  message: error instanceof Error ? error.message : '',
});

/** Asks only for what isn't allowed yet. From Android 13 on, the gallery needs no permission. */
export async function askForVideoAccess(
  source: PictureSource,
): Promise<{ kind: 'granted' | 'refused' } | Failed> {
  try {
    const picker = await import('expo-image-picker');
    const [check, request] =
      source === 'camera'
        ? [picker.getCameraPermissionsAsync, picker.requestCameraPermissionsAsync]
        : [picker.getMediaLibraryPermissionsAsync, picker.requestMediaLibraryPermissionsAsync];
    const isGranted = (await check()).granted || (await request()).granted;
    return { kind: isGranted ? 'granted' : 'refused' };
  } catch (error) {
    return failed(error);
  }
}

/** One video. A recording ends by itself after `longestSeconds`; the gallery knows no limit. */
export async function takeVideo(
  source: PictureSource,
  longestSeconds: number,
): Promise<{ kind: 'taken'; video: Video } | { kind: 'cancelled' } | Failed> {
  try {
    const picker = await import('expo-image-picker');
    const open = source === 'camera' ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
    const [chosen] = (await open({ mediaTypes: ['videos'], videoMaxDuration: longestSeconds })).assets ?? [];
    if (!chosen) return { kind: 'cancelled' };

    const { uri, fileName, mimeType, duration, fileSize } = chosen;
    // Android tells milliseconds, a browser seconds, and "infinite" where the file doesn't say.
    const seconds = (duration ?? 0) / (Platform.OS === 'web' ? 1 : 1000);
    const video = {
      uri,
      fileName: fileName ?? '',
      type: mimeType ?? '',
      seconds: Number.isFinite(seconds) ? seconds : 0,
      bytes: fileSize || ((await sizeOf(uri)) ?? 0),
    };
    return { kind: 'taken', video };
  } catch (error) {
    return failed(error);
  }
}
