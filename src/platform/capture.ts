import type { RefObject } from 'react';
import type { View } from 'react-native';
import { markAsOwn } from './pictureSources';

export type CaptureView = (view: RefObject<View | null>) => Promise<string | null>;

/**
 * A drawn view as a PNG picture, and its address; null when it can't be had. The view needs
 * `collapsable={false}`, and its pictures must have loaded.
 */
export const captureView: CaptureView = async (view) => {
  try {
    const { captureRef } = await import('react-native-view-shot');
    const { File, Paths } = await import('expo-file-system');
    const picture = new File(await captureRef(view, { format: 'png', result: 'tmpfile' }));
    // It may have landed in the outer cache, whose files can't be handed to other apps.
    if (!picture.uri.startsWith(Paths.cache.uri)) await picture.move(Paths.cache);
    return markAsOwn(picture.uri);
  } catch {
    return null;
  }
};
