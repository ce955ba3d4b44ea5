import { CommonActions } from '@react-navigation/native';
import type { ShopRoute } from '@/core/session/shopSession';
import { takeWaitingLink } from './links';
import type { StackNavigator } from './routes';

/** Leaves every page behind for the first one of a shop, or for that of a link which had to wait for it. */
export function openShop(navigator: StackNavigator, route: ShopRoute) {
  navigator.dispatch(CommonActions.reset(takeWaitingLink() ?? { routes: [{ name: route }] }));
}
