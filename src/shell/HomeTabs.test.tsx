import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Button } from 'react-native';
import { Provider } from 'react-redux';
import { send } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { returnToTab } from '@/core/navigation/returnToTab';
import { type RouteParams, useNavigator } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { weLogEvent } from '@/core/services/marketingTracking';
import { createStore } from '@/core/state/store';
import { setIsUserWelcomed } from '@/core/storage/appStorage';
import { stringsTable } from '@/core/texts';
import { HomeTabs } from './HomeTabs';

jest.mock('@/core/api/http', () => ({ ...jest.requireActual('@/core/api/http'), send: jest.fn() }));

jest.mock('@/core/services/engagementTracking');
jest.mock('@/core/services/marketingTracking');
// The navigator warns that the tabs have the same names as their routes.
jest.spyOn(console, 'warn').mockImplementation(() => {});

const Stack = createNativeStackNavigator<RouteParams>();

function OrderPage() {
  const navigator = useNavigator();
  return <Button title="ORDERS" onPress={() => returnToTab(navigator, 'OrderList')} />;
}

/** Opens the tabs, with an order page that can be opened above them. */
function openShop(profile: Profile | null = null) {
  jest.mocked(send).mockReturnValue(new Promise(() => {}));
  const navigator = createNavigationContainerRef<RouteParams>();
  render(
    <Provider store={createStore({ Strings: stringsTable, orderCountStats: {}, profile })}>
      <NavigationContainer ref={navigator}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Store" component={HomeTabs} />
          <Stack.Screen name="OrderList" component={HomeTabs} initialParams={{ orderStatus: '' }} />
          <Stack.Screen name="OrderDetails" component={OrderPage} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return navigator;
}

const expectOpen = (name: string) => screen.findByRole('tab', { name, selected: true });

test('every navigation with an order status opens its orders', async () => {
  const navigator = openShop();
  const ask = (orderStatus?: string) =>
    act(async () => navigator.navigate('OrderList', orderStatus ? { orderStatus } : undefined));

  // First from another page, then while the list is already open.
  await act(async () => navigator.navigate('OrderDetails', { orderId: 1 }));
  await ask('closed');
  await expectOpen('Closed');
  await ask('progress');
  await expectOpen('In-Progress');

  // The same status again after the retailer has changed the tab. Without a status, the tab stays.
  await userEvent.press(screen.getByRole('tab', { name: 'New' }));
  await ask('progress');
  await expectOpen('In-Progress');
  await ask();
  await expectOpen('In-Progress');
});

test('the back button leads to the tab that was open first before it leaves the app', async () => {
  const navigator = openShop();
  await userEvent.press(screen.getByRole('tab', { name: 'Orders' }));
  await expectOpen('New');
  await act(async () => navigator.goBack());
  await expectOpen('Promote');
  expect(navigator.canGoBack()).toBe(false);
});

test('a page returns to the orders in the tabs that are open, and opens tabs where none are', async () => {
  const navigator = openShop();
  const routes = () => navigator.getRootState()?.routes.map(({ name }) => name);
  // Twice, the second time from a page that was opened from another tab.
  for (let time = 0; time < 2; time += 1) {
    await userEvent.press(screen.getByRole('tab', { name: 'Promote' }));
    await act(async () => navigator.navigate('OrderDetails', { orderId: 1 }));
    await userEvent.press(screen.getByText('ORDERS'));
    await expectOpen('New');
    expect(routes()).toEqual(['Store']);
  }

  await act(async () => navigator.resetRoot({ routes: [{ name: 'OrderDetails' }] }));
  await userEvent.press(screen.getByText('ORDERS'));
  await expectOpen('New');
  expect(routes()).toEqual(['OrderList']);
});

test('a press on a tab is reported with the shop', async () => {
  await setIsUserWelcomed(true);
  openShop({ code: 7, displayName: 'Asha Stores' } as Profile);
  await screen.findByText('Important Details Are Missing');
  const shop = { Store_Id: 7, Store_Name: 'Asha Stores' };
  for (const [name, event, fields] of [
    ['Products', 'Navigate to Products Tab', shop],
    ['Orders', 'Navigate to Orders Tab', shop],
    ['Customers', 'Navigate to Customer Dashboard Tab', shop],
    ['Promote', 'Navigate to promote tab', { page: 'Homepage', ...shop }],
  ] as const) {
    await userEvent.press(screen.getByRole('tab', { name }));
    await expectOpen(name);
    expect(logEvent).toHaveBeenCalledWith(event, fields);
    expect(weLogEvent).toHaveBeenCalledWith({ BUTTON: event, ...fields });
  }
});
