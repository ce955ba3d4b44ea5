import { getAndroidId } from 'expo-application';
import { Platform } from 'react-native';

/** An id of this phone or browser. */
export type AndroidId = () => string;

export const androidId: AndroidId = () => getAndroidId() ?? '';

/** The make of this phone and the version of its system, or the browser's name for itself. */
export type PhoneName = () => string;

export const phoneName: PhoneName = () => {
  if (Platform.OS !== 'android') return Platform.OS;
  const { Manufacturer, Model, Release } = Platform.constants;
  return `${Manufacturer} ${Model}, Android ${Release}`;
};
