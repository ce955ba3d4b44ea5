import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { type Answer, send } from '@/core/api/http';
import { DEEP_LINKS } from '@/core/navigation/links';
import type { RouteParams } from '@/core/navigation/routes';
import { createStore } from '@/core/state/store';
import { stringsTable } from '@/core/texts';
import { RootStack } from './RootStack';
import { ROUTES } from './routes';

jest.mock('@/core/api/http', () => ({ ...jest.requireActual('@/core/api/http'), send: jest.fn() }));
jest.mock('@/core/services/outsideClient', () => ({
  outsideClient: () => ({ report: jest.fn(), setUser: jest.fn() }),
}));

/** Starts the app on a legal page. Each order has one product, which is named after the order's id. */
function startApp() {
  const loaded: string[] = [];
  jest.mocked(send).mockImplementation(async (_, url) => {
    const orderId = Number(/order\/(\d+)\/retailer\/details/.exec(url)?.[1]);
    if (!orderId)
      return { ok: false, failure: { kind: 'refused', status: 404, body: null } } as Answer<never>;
    loaded.push(String(orderId));
    const line = { retailerProductId: 1, name: `Pickle ${orderId}`, quantity: 2, sellingPrice: 50 };
    const data = { orderId, status: 'PENDING', retailer_products: [line] };
    return { ok: true, status: 200, data: { data } } as Answer<never>;
  });
  let arrive: (event: { url: string }) => void = () => {};
  jest.spyOn(Linking, 'addEventListener').mockImplementation(((_: string, onUrl: typeof arrive) => {
    arrive = onUrl;
    return { remove() {} };
  }) as never);
  const navigator = createNavigationContainerRef<RouteParams>();
  render(
    <Provider store={createStore({ Strings: stringsTable })}>
      <NavigationContainer ref={navigator} linking={DEEP_LINKS(ROUTES, 'in a shop')}>
        <RootStack initialRouteName="PrivacyPolicy" isSignedIn appUpdatePopup={false} />
      </NavigationContainer>
    </Provider>,
  );
  const follow = (path: string) => act(async () => arrive({ url: `kirovo-partner-staging://${path}` }));
  return { loaded, navigator, follow };
}

const press = async (name: string) => userEvent.press(screen.getByRole('button', { name }));

test('a link to another order leaves the changes of the open one, and a link to that one loads it again', async () => {
  const { loaded, navigator, follow } = startApp();
  await act(async () => {});
  await follow('orders/1');
  await screen.findByText('Pickle 1');
  await press('Qty +');
  await press('CONTINUE');
  expect(screen.getByText('₹150')).toBeOnTheScreen();

  await follow('orders/2');
  expect(await screen.findByText('Pickle 2')).toBeOnTheScreen();
  await act(async () => navigator.goBack());
  expect(screen.getByText('₹150')).toBeOnTheScreen();

  const before = loaded.length;
  await follow('orders/1');
  await act(async () => new Promise((resolve) => setTimeout(resolve, 10)));
  expect(loaded.slice(before)).toEqual(['1']);
  expect(screen.getByText('₹150')).toBeOnTheScreen();
});
