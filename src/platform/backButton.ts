import { BackHandler } from 'react-native';

/**
 * Calls the handler when the phone's back button is pressed. The handler returns true if it has handled the press.
 * Returns a function that removes the handler.
 */
export function onBackButton(handler: () => boolean): () => void {
  const listening = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => listening.remove();
}

export const closeApp = (): void => BackHandler.exitApp();
