import { CommonActions, StackActions } from '@react-navigation/native';
import type { RouteName, StackNavigator } from './routes';

export type TabName = 'Store' | 'ProductOfferHome' | 'OrderList' | 'Customers';

/** The routes that show the home tabs. */
const HOME_ROUTES: RouteName[] = ['NotFound', 'Store', 'ProductOfferHome', 'OrderList', 'Customers'];

/**
 * Goes back to a home tab and closes the pages above it. The tabs are nested in the route that opened them
 * first; navigating by the tab's name would open them a second time.
 */
export function returnToTab(navigator: StackNavigator, tab: TabName, params?: object) {
  const { type, routes } = navigator.getState();
  if (type === 'tab') return navigator.dispatch(CommonActions.navigate(tab, params));
  const home = routes.findLast(({ name }) => HOME_ROUTES.includes(name));
  navigator.dispatch(
    home
      ? StackActions.popTo(home.name, { screen: tab, ...(params && { params }) })
      : StackActions.replace(tab, params),
  );
}
