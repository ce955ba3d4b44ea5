// biome-ignore lint/correctness/useReactNativePlatformComponents: this half is Android's
import { ToastAndroid } from 'react-native';

/** Shows a short message over the current screen. */
export type ShowToast = (text: string) => void;

export const showToast: ShowToast = (text) => ToastAndroid.show(text, ToastAndroid.SHORT);
