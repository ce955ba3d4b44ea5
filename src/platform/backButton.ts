import { BackHandler } from 'react-native';

/** The phone's back button; the handler answers true when it has done the work. Returns the way to stop. */
export function onBackButton(handler: () => boolean): () => void {
  const listening = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => listening.remove();
}

export const closeApp = (): void => BackHandler.exitApp();
