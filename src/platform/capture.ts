import type { RefObject } from 'react';
import { Platform, type View } from 'react-native';

/**
 * A drawn view as a PNG picture, and its address; null when it can't be had. The view needs
 * `collapsable={false}`, and its pictures must have loaded.
 */
export async function captureView(view: RefObject<View | null>): Promise<string | null> {
  // Browsers have no temporary files: there the address is the picture itself.
  const result = Platform.OS === 'web' ? 'data-uri' : 'tmpfile';
  try {
    const { captureRef } = await import('react-native-view-shot');
    return await captureRef(view, { format: 'png', result });
  } catch {
    return null;
  }
}
