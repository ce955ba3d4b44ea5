import { Platform } from 'react-native';

/** Whether animations can run beside the app's own code. A browser has nothing to run them there. */
export const hasNativeDriver = Platform.OS !== 'web';
