import { getAndroidId } from 'expo-application';

/** An id of this phone or browser. */
export type AndroidId = () => string;

export const androidId: AndroidId = () => getAndroidId() ?? '';
