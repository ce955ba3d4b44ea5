import { screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Dimensions } from 'react-native';
import { send } from '@/core/api/http';
import { logButtonClick } from '@/core/services/engagementTracking';
import { weLogEvent } from '@/core/services/marketingTracking';
import type { MainState } from '@/core/state/types';
import { AppHeader } from './AppHeader';
import { AppText } from './AppText';
import { useStatusBarColor } from './statusBar';
import { renderInApp } from './testing';

jest.mock('@/core/services/engagementTracking');
jest.mock('@/core/services/marketingTracking');
jest.mock('@/core/api/http', () => ({
  ...jest.requireActual('@/core/api/http'),
  send: jest.fn(() => new Promise(() => undefined)), // still on its way
}));

const profile = { code: 7, displayName: 'Asha Stores' };
const rewards = { data: { balance: 205 } };

function show(props: ComponentProps<typeof AppHeader>, main: Partial<MainState> = { profile, rewards }) {
  return renderInApp(<AppHeader screen="Orders" {...props} />, { main });
}

test('before a shop is chosen it asks for neither coins nor stories', () => {
  show({ pageTitle: 'Select shop' }, { profile: null });
  expect(screen.getByRole('heading', { name: 'Select shop' })).toBeOnTheScreen();
  expect(send).not.toHaveBeenCalled();
});

test('the coins lead to the wallet', async () => {
  const { navigated } = show({ pageTitle: 'Orders' });
  await userEvent.press(screen.getByRole('button', { name: /205/ }));
  expect(navigated).toMatchObject([{ payload: { name: 'RetailersReward' } }]);
  expect(logButtonClick).toHaveBeenCalledWith({ BUTTON: 'Wallet opened', totalCoins: 205, source: 'Orders' });
});

test('on a delisted shop only the arrow of the re-activation page works', async () => {
  const goBack = jest.fn();
  const main = { profile: { ...profile, isDelistedStore: true }, rewards };
  const { navigated } = show({ pageTitle: 'Activate', isActivateStore: true, onPageBack: goBack }, main);
  await userEvent.press(screen.getByRole('button', { name: /205/ }));
  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(navigated).toMatchObject([{ payload: { name: 'ActivateStore' } }]);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test.each<[string, ComponentProps<typeof AppHeader>, string[]]>([
  ['a titled page', { pageTitle: 'Offers' }, ['Back', 'New Stories', 'coins', 'Account']],
  ['a page without a title', {}, ['New Stories', 'coins', 'Account']],
  [
    'a page with a help video',
    { pageTitle: 'Offers', videoId: 'v1' },
    ['Back', 'New Stories', 'coins', 'HELP VIDEO', 'Account'],
  ],
  ['the help video itself', { pageTitle: 'Help', videoId: 'v1', isYoutubeHelp: true }, ['Back', 'coins']],
  ['a white header', { pageTitle: 'Language', isWhiteHeader: true }, ['Back', 'coins', 'Account']],
])('%s offers its controls in their order', (_case, props, names) => {
  const stories = { results: [{ id: 1, isNew: false, isSeen: true }] };
  show(props, { profile, rewards, stories });
  const labels = screen
    .getAllByRole('button')
    .map((button) => button.props.accessibilityLabel ?? button.props['aria-label']);
  expect(labels.map((label) => (label.includes('205') ? 'coins' : label))).toEqual(names);
});

test.each([
  ['HELP VIDEO', { name: 'YoutubeHelp', params: { videoId: 'v1', heading: 'How to' } }, 'Help Video'],
  ['Account', { name: 'Account' }, 'Navigate to Account Page'],
])('%s opens its page and is reported', async (name, payload, button) => {
  const { navigated } = show({ pageTitle: 'Orders', videoId: 'v1', videoHeading: 'How to' });
  await userEvent.press(screen.getByRole('button', { name }));
  expect(navigated).toMatchObject([{ payload }]);
  expect(logButtonClick).toHaveBeenLastCalledWith({ button, screen: 'Orders' });
  expect(weLogEvent).toHaveBeenLastCalledWith({ BUTTON: button, Page: 'Orders' });
});

test.each(['Bank Details', ''])(
  'a secure page with the title "%s" has one badge on a narrow phone',
  (pageTitle) => {
    const window = Dimensions.get('window');
    Dimensions.set({ window: { ...window, width: 360 } });
    const { unmount } = show({ pageTitle, isSecurePage: true });
    expect(screen.getByLabelText('Secure')).toBeOnTheScreen();
    unmount();
    Dimensions.set({ window });
  },
);

const Strip = () => <AppText>{`${useStatusBarColor()} strip`}</AppText>;

test('the strip above a white header is white for as long as the header is there', () => {
  const withHeader = (
    <>
      <Strip />
      <AppHeader pageTitle="Language" isWhiteHeader />
    </>
  );
  const { unmount } = renderInApp(withHeader);
  expect(screen.getByText('WHITE strip')).toBeOnTheScreen();
  unmount();
  renderInApp(<Strip />);
  expect(screen.getByText('BLUE_DARK strip')).toBeOnTheScreen();
});
