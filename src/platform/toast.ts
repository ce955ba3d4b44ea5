// biome-ignore lint/correctness/useReactNativePlatformComponents: this half is Android's
import { ToastAndroid } from 'react-native';

/** A short message over whatever is on the screen. */
export type ShowToast = (text: string) => void;

export const showToast: ShowToast = (text) => ToastAndroid.show(text, ToastAndroid.SHORT);
