import { screen, userEvent } from '@testing-library/react-native';
import { logButtonClick } from '@/core/services/engagementTracking';
import { weLogEvent } from '@/core/services/marketingTracking';
import { shareToApp } from '@/platform/share';
import { renderInApp } from '@/ui/testing';
import { PromoteShopSheet } from './PromoteShopSheet';

jest.mock('@/core/services/engagementTracking');
jest.mock('@/core/services/marketingTracking');
jest.mock('@/platform/capture', () => ({ captureView: async () => 'file:///card.png' }));
jest.mock('@/platform/share', () => ({ isAppInstalled: async () => true, shareToApp: jest.fn() }));
jest.mock('@/core/api/walletApi', () => ({ rewardsRedeem: () => new Promise(() => undefined) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTimeAsync });
const onClose = jest.fn();

function openSheet() {
  const offerBanners = [
    { uid: 'old', title: 'Last Week', expiryDate: new Date(Date.now() - 1000).toISOString() },
    { uid: 'new', title: 'Diwali', text: 'Sweets are here', banner_image_url: 'diwali.png' },
  ];
  return renderInApp(<PromoteShopSheet show onClose={onClose} />, {
    main: { profile: { code: 7, displayName: 'Asha Stores' }, offerBanners },
  });
}

test('the sheet offers the cards that still hold, then the business cards, and leads to all of them', async () => {
  const { navigated } = openSheet();
  await screen.findByRole('button', { name: 'Business Card' });
  const cards = screen.getAllByRole('button', { name: /Last Week|Diwali|Business Card/ });
  expect(cards.map(({ props }) => props.accessibilityLabel).slice(0, 2)).toEqual(['Diwali', 'Business Card']);

  await user.press(screen.getByRole('button', { name: 'SEE ALL' }));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(navigated).toMatchObject([{ type: 'NAVIGATE', payload: { name: 'PromoteShop' } }]);
});

test.each(['Diwali', 'Share on WhatsApp'])('%s opens the share sheet, and is not reported', async (name) => {
  openSheet();
  await user.press(screen.getAllByRole('button', { name })[0] as never);
  expect(screen.getByText('Sweets are here')).toBeOnTheScreen();
  expect(shareToApp).not.toHaveBeenCalled();
  expect(logButtonClick).not.toHaveBeenCalled();
  expect(weLogEvent).not.toHaveBeenCalled();
});
