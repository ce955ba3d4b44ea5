import { getAndroidId } from 'expo-application';

/** What this phone, or this browser, goes by. */
export type AndroidId = () => string;

export const androidId: AndroidId = () => getAndroidId() ?? '';
