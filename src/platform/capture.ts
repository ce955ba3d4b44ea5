import type { RefObject } from 'react';
import type { View } from 'react-native';

export type CaptureView = (view: RefObject<View | null>) => Promise<string | null>;

/**
 * A drawn view as a PNG picture, and its address; null when it can't be had. The view needs
 * `collapsable={false}`, and its pictures must have loaded.
 */
export const captureView: CaptureView = async (view) => {
  try {
    const { captureRef } = await import('react-native-view-shot');
    return await captureRef(view, { format: 'png', result: 'tmpfile' });
  } catch {
    return null;
  }
};
