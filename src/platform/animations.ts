import { Platform } from 'react-native';

/**
 * For every animation that ends; an endless one is a `LoopingView`. It runs beside the app's own code, except in a browser, which has no place for that; and
 * it isn't waited for: long lists draw no new rows while an "interaction" lasts.
 */
export const inBackground = { useNativeDriver: Platform.OS !== 'web', isInteraction: false };
