import { Platform } from 'react-native';
import { sizeOf } from './files';
import type { PictureSource } from './pictures';

/** A video that the retailer has recorded or chosen. It may be too large to read into memory. */
export interface Video {
  uri: string;
  fileName: string;
  type: string;
  /** 0 if unknown. The same goes for `bytes`. */
  seconds: number;
  bytes: number;
}

type Failed = { kind: 'failed'; message: string };
const failed = (error: unknown): Failed => ({
  kind: 'failed',
  message: error instanceof Error ? error.message : '',
});

/** Asks for missing permissions only. From Android 13 on, the gallery needs none. */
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

/** Records or chooses a video. `longestSeconds` limits only recordings. */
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
    // The duration is in milliseconds on Android and in seconds in browsers, where it may be infinite if the file
    // doesn't contain it.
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
