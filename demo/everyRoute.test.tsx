import AsyncStorage from '@react-native-async-storage/async-storage';
import { createNavigationContainerRef, StackActions } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { RouteName, RouteParams } from '@/core/navigation/routes';
import { signIn, signOut } from '@/core/session/session';
import { set } from '@/core/storage/appStorage';
import { App } from '@/shell/App';
import { ROUTES } from '@/shell/routes';
import { LINKS } from '../journeys/app/links';
import { app, retailer } from './testing';

/** The real root, as Android draws it, against the demo marketplace: no screen is first run on a shopkeeper's phone. */

const mockNavigation = createNavigationContainerRef<RouteParams>();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigationContainerRef: () => mockNavigation,
}));
jest.mock('@/platform/toast');
jest.mock('@/platform/secrets', () => {
  const storage = require('@react-native-async-storage/async-storage');
  return { secrets: { read: storage.getItem, write: storage.setItem, remove: storage.removeItem } };
});

type Retailer = Awaited<ReturnType<typeof retailer>>;

/** What the screens need that show one record. Each is opened without it too. */
const PARAMS: Partial<Record<RouteName, (who: Retailer) => object | Promise<object>>> = {
  OrderDetails: ({ orderIds }) => ({ orderId: orderIds[0] }),
  LegacyOrderDetails: ({ orderIds }) => ({ 'deep-url': orderIds[0] }),
  TrackOrder: () => ({ trackUrl: 'https://track.example/1' }),
  ProductOverviews: () => ({ categoryId: 'atta-rice-dal' }),
  CustomerDetails: () => ({ phoneNumber: '9000010001' }),
  CustomerOrderList: () => ({ orderStatus: 'Closed', customerPhoneNumber: '9000010001' }),
  SalesKhata: () => ({ customer: { name: 'Asha Kulkarni', phoneNumber: '9000010001' } }),
  FreeSMSSelectContacts: () => ({ selectedTemplateId: '1' }),
  Feed: () => ({ feedId: '1' }),
  MarketPlaceBrandProducts: () => ({ brandId: 1, brandName: 'Sahyadri Foods' }),
  async MarketPlaceCheckout({ control }) {
    await control('PATCH', '', { brandCart: { lines: 2, paymentPreference: 'DIGITAL' } });
    return {};
  },
  MarketPlaceOrderPlaced: () => ({
    orderDetails: { orderId: 1, deliveryAddress: { buildingName: 'Shop 4' } },
  }),
  async MarketPlaceOrderDetails({ ask, control }) {
    await control('PATCH', '', { brandOrders: [{ status: 'DELIVERED', pending: 300 }] });
    return { orderId: (await ask('GET', '/brand-order/orders')).body.data[0].orderId };
  },
  SettlementDetails: async ({ ask, code }) => {
    const { body } = await ask(
      'GET',
      `/settlement/store-settlement/settled/${code}?startDate=0&endDate=${Date.now()}`,
    );
    return { settlementId: body.data[0].id };
  },
  ReconciledDetails: () => ({
    reconciledDetails: { reconciledId: 7, orders: [], settlements: [{ orderId: 1 }] },
  }),
  UpiDetails: () => ({ vpaDetails: { vpa: 'ganeshkirana@okbank' } }),
  YoutubeHelp: () => ({ videoId: 'help' }),
};

let running = 0;
let asked = 0;

beforeEach(async () => {
  await AsyncStorage.clear();
  globalThis.fetch = (async (url: string, options: RequestInit) => {
    running += 1;
    asked += 1;
    const response = await app.request(url, options);
    running -= 1;
    return response;
  }) as never;
});

afterEach(() => act(signOut));

/** Until no request has begun or run for a moment. */
async function rest() {
  for (let before = -1; before !== asked || running > 0; ) {
    before = asked;
    await act(() => new Promise((later) => setTimeout(later, 30)));
  }
}

async function open(name: RouteName, paramsOf?: (who: Retailer) => object | Promise<object>) {
  const who = await retailer();
  await signIn(who.session);
  await set(['code', who.code]);
  const params = await paramsOf?.(who);
  render(<App />);
  await screen.findByRole('tab', { name: /Orders/ });
  await act(async () => mockNavigation.dispatch(StackActions.push(name, params)));
  await rest();
  // A crash that a boundary has caught fails the test by itself.
  await waitFor(() => expect(screen.queryAllByText(/\S/).length).toBeGreaterThan(0));
  expect(screen.queryByText(/undefined|NaN|\bnull\b|\[object Object]|Invalid Date/)).toBeNull();
}

test.each(Object.keys(ROUTES) as RouteName[])('%s opens without parameters', (name) => open(name));

test.each(Object.keys(PARAMS) as RouteName[])('%s opens with its record', async (name) => {
  await open(name, PARAMS[name]);
  expect(mockNavigation.getCurrentRoute()?.name).toBe(name);
  expect(screen.queryByRole('button', { name: 'RETRY' })).toBeNull();
});

test('the journeys open every link that the app answers', () => {
  const linked = Object.entries(ROUTES).flatMap(([name, { link }]) => (link ? [name] : []));
  expect(Object.keys(LINKS).sort()).toEqual(linked.sort());
});
