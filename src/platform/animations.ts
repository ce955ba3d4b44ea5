import { Platform } from 'react-native';

/**
 * For every animation that ends; an endless one is a `LoopingView`. On a phone it runs beside the app's own code,
 * which a browser can't do. Nor does it count as an "interaction": while one lasts, long lists draw no new rows.
 */
export const inBackground = { useNativeDriver: Platform.OS !== 'web', isInteraction: false };
