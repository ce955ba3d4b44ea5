import type { RouteName, StackNavigator } from '@/core/navigation/routes';
import { closeApp } from '@/platform/backButton';

/** Goes back one page. From the first page it opens `fallback` instead, or closes the app. */
export function backHandler(navigator: StackNavigator, fallback: RouteName | 'exit' = 'NotFound') {
  if (navigator.canGoBack()) navigator.goBack();
  else if (fallback === 'exit') closeApp();
  else navigator.replace(fallback);
}
