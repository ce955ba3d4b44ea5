import type { RouteName, StackNavigator } from '@/core/navigation/routes';
import { closeApp } from '@/platform/backButton';

/** Goes back; from the first screen, to the one that stands above it, or out of the app. */
export function backHandler(navigator: StackNavigator, fallback: RouteName | 'exit' = 'NotFound') {
  if (navigator.canGoBack()) navigator.goBack();
  else if (fallback === 'exit') closeApp();
  else navigator.replace(fallback);
}
