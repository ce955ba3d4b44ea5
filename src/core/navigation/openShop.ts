import { CommonActions } from '@react-navigation/native';
import type { ShopRoute } from '@/core/session/shopSession';
import { takeWaitingLink } from './links';
import type { StackNavigator } from './routes';

/**
 * Replaces all pages with the first page of a shop, or with those of a link that was waiting for the choice
 * of shop.
 */
export function openShop(navigator: StackNavigator, route: ShopRoute) {
  navigator.dispatch(CommonActions.reset(takeWaitingLink() ?? { routes: [{ name: route }] }));
}
