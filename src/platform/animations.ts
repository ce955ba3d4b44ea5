import { Platform } from 'react-native';

/**
 * The options of every animation that ends (for an endless one use `LoopingView`). It runs on the native side, which
 * browsers don't have. It doesn't count as an interaction, because long lists render no new rows during interactions.
 */
export const inBackground = { useNativeDriver: Platform.OS !== 'web', isInteraction: false };
