import { act, screen, userEvent } from '@testing-library/react-native';
import { copyText } from '@/platform/clipboard';
import { openLink } from '@/platform/links';
import { shareAnywhere } from '@/platform/share';
import { showToast } from '@/platform/toast';
import { renderInApp } from '../testing';
import { ShareShopLinkSheet } from './ShareShopLinkSheet';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn() }));
jest.mock('@/platform/links', () => ({ openLink: jest.fn(async () => true) }));
jest.mock('@/core/services/trackTap', () => ({ trackTap: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/share', () => ({
  isAppInstalled: async () => false,
  shareAnywhere: jest.fn(async () => 'shared'),
}));

async function press(name: string) {
  const closeView = jest.fn();
  const profile = { code: '12/3', displayName: 'Asha Stores', shopLogo: 'https://logo.png' };
  renderInApp(<ShareShopLinkSheet show closeView={closeView} />, { main: { profile } });
  await userEvent.press(screen.getByRole('button', { name }));
  expect(closeView).toHaveBeenCalledTimes(1);
}

test('sharing leads to the share sheet with a preview, and the logo goes with the link', async () => {
  await press('Share Store Link with Customers');
  expect(screen.getByText(/Asha Stores on Kirovo/)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Others' }));
  const message = expect.stringContaining('/ALsT/shops?store_id=12%2F3');
  expect(shareAnywhere).toHaveBeenCalledWith(
    expect.objectContaining({ message, picture: 'https://logo.png' }),
  );
  expect(screen.queryByRole('button', { name: 'Others' })).toBeNull();
});

test.each([
  [true, true],
  [false, false],
])('a link is called copied only when it is: %s', async (isCopied, isTold) => {
  jest.mocked(copyText).mockResolvedValue(isCopied);
  jest.mocked(showToast).mockClear();
  await press('Copy Link');
  await act(async () => undefined);
  expect(jest.mocked(showToast).mock.calls.flat().includes('Link copied')).toBe(isTold);
});

test('opening leads to the page of this shop', async () => {
  await press('Open Link');
  expect(openLink).toHaveBeenCalledWith(expect.stringMatching(/\/12%2F3\?key-store-is-on=true$/));
});
