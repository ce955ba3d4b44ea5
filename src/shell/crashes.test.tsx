import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { RouteParams } from '@/core/navigation/routes';
import { takeCaughtCrashes } from '@/core/services/caughtCrashes.testing';
import { createStore } from '@/core/state/store';
import { stringsTable } from '@/core/texts';
import { AppText } from '@/ui/AppText';
import { RootStack } from './RootStack';

let broken: string | null;

function mockPart(name: string) {
  if (name === broken) throw new TypeError(`${name} broke`);
  return <AppText>{name}</AppText>;
}

jest.mock('@/core/services/engagementTracking');
jest.mock('@/core/services/marketingTracking');
jest.mock('@/platform/toast');
jest.mock('@/features/orders/list/OrderListScreen', () => ({ OrderListScreen: () => mockPart('The list') }));
jest.mock('@/features/orders/details/OrderDetailsScreen', () => ({
  OrderDetailsScreen: () => mockPart('The order'),
}));
jest.mock('@/features/home/components/ShopLinkCard', () => ({ ShopLinkCard: () => mockPart('The link') }));
jest.mock('@/features/home/components/PromoteBlock', () => ({ PromoteBlock: () => mockPart('The cards') }));
// React logs each crash, and the navigator warns that the tabs have the same names as their routes.
jest.spyOn(console, 'error').mockImplementation(() => {});
jest.spyOn(console, 'warn').mockImplementation(() => {});

const profile = {
  code: 7,
  displayName: 'Asha Stores',
  website: 'https://shop.example/asha',
  onHomeDelivery: true,
  isDelivering: true,
  setupCompleted: true,
};

async function openShopWithBroken(part: string) {
  broken = part;
  const navigator = createNavigationContainerRef<RouteParams>();
  render(
    <Provider store={createStore({ Strings: stringsTable, profile, stores: [profile] })}>
      <NavigationContainer ref={navigator}>
        <RootStack initialRouteName="Store" isSignedIn appUpdatePopup />
      </NavigationContainer>
    </Provider>,
  );
  await screen.findAllByText(/The (link|cards)/);
  return navigator;
}

const press = async (role: string, name: string | RegExp) =>
  userEvent.press(await screen.findByRole(role, { name }));

async function expectCrashOf(part: string) {
  // Each answer of the home's requests renders a crashed section again, so the block found first may be gone.
  await waitFor(() => expect(screen.getByTestId('crashed')).toBeVisible());
  expect(new Set(takeCaughtCrashes().map(String))).toEqual(new Set([`TypeError: ${part} broke`]));
}

test('a page that crashes has a way back, and a link to another order opens that', async () => {
  const navigator = await openShopWithBroken('The order');
  const open = (orderId: number) => act(async () => navigator.navigate('OrderDetails', { orderId }));
  await open(1);
  await expectCrashOf('The order');
  await press('button', /go back/i);
  expect(navigator.getCurrentRoute()?.name).toBe('Store');

  await open(1);
  await expectCrashOf('The order');
  broken = null;
  await open(2);
  expect(screen.getByText('The order')).toBeVisible();
});

test('a tab that crashes leaves the other tabs, and comes back on retry', async () => {
  await openShopWithBroken('The list');
  await press('tab', 'Orders');
  await expectCrashOf('The list');
  await press('tab', 'Promote');
  expect(screen.getByText('The link')).toBeVisible();

  await press('tab', 'Orders');
  broken = null;
  await press('button', 'RETRY');
  expect(screen.getByText('The list')).toBeVisible();
});

test.each([
  ['The link', 'The cards'],
  ['The cards', 'The link'],
])(
  'when a section of the home crashes (%s), the others stay, and it comes back on retry',
  async (part, other) => {
    await openShopWithBroken(part);
    await expectCrashOf(part);
    expect(await screen.findByText(other)).toBeVisible();

    broken = null;
    await press('button', 'RETRY');
    expect(await screen.findByText(part)).toBeVisible();
  },
);
