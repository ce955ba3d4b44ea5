import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { View } from 'react-native';
import { appReturned } from '@/core/hooks/focus';
import type { MainState } from '@/core/state/types';
import { captureView } from '@/platform/capture';
import { isAppInstalled, shareToApp } from '@/platform/share';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { PromoteCardList } from './components/PromoteCardList';
import type { PromotePlace } from './promoteEvents';
import { usePromoteCards } from './usePromoteCards';

jest.mock('@/platform/capture', () => ({ captureView: jest.fn(async () => 'file:///card.png') }));
jest.mock('@/platform/files', () => ({ isThere: async () => true }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/share', () => ({
  isAppInstalled: jest.fn(async () => true),
  shareToApp: jest.fn(async () => 'shared'),
}));
jest.mock('@/core/api/walletApi', () => ({ rewardsRedeem: () => new Promise(() => undefined) }));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());
/** Advances the clock in steps, so that the page is drawn in between. */
async function pass(ms: number) {
  for (let passed = 0; passed < ms; passed += 100) {
    await act(async () => jest.advanceTimersByTimeAsync(100));
  }
}

function Page({ place = 'promote shop' }: { place?: PromotePlace }) {
  const { dailyCards, businessCards, couponCards, studio, ...sharing } = usePromoteCards(place);
  return (
    <View>
      <PromoteCardList cards={dailyCards} {...sharing} />
      <PromoteCardList cards={businessCards ?? []} {...sharing} />
      <PromoteCardList cards={couponCards ?? []} {...sharing} />
      {studio}
    </View>
  );
}

/** Each test needs a shop name of its own, since drawn pictures are kept for the whole run. */
function openPage(displayName: string, main: Partial<MainState>) {
  return renderInApp(<Page />, { main: { profile: { code: 7, displayName }, ...main } });
}

/** The picture with this address on the card that is being drawn off screen. */
const drawn = (address: string) => screen.UNSAFE_queryAllByProps({ source: address, loading: 'eager' })[0];
const endLoad = (address: string, event: 'load' | 'error') =>
  act(async () => fireEvent(drawn(address) as NonNullable<ReturnType<typeof drawn>>, event));

const couponWith = (couponId: number, bannerImage: string) => ({
  couponId,
  couponCode: `COUPON${couponId}`,
  bannerImage,
});

test('cards are drawn one after the other once the page is there, and those without their picture left out', async () => {
  const results = [couponWith(1, 'lost.png'), couponWith(2, 'late.png'), couponWith(3, 'good.png')];
  openPage('Asha Stores', { coupons: { count: 3, results } });
  expect(captureView).not.toHaveBeenCalled();
  await pass(2000);
  expect(screen.getAllByRole('button', { name: 'Business Card' })).toHaveLength(2);

  expect(drawn('late.png')).toBeUndefined();
  await endLoad('lost.png', 'error');
  expect(drawn('late.png')).toBeDefined();
  await pass(15_000);
  await endLoad('good.png', 'load');
  await pass(500);
  expect(captureView).toHaveBeenCalledTimes(3);
  expect(screen.getByRole('button', { name: 'COUPON3' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /COUPON[12]/ })).toBeNull();
});

test.each([
  ['the same shop', {}, 0],
  ['a new phone number', { phoneNumber: '9000000002' }, 2],
  ['a new website', { website: 'https://new.example' }, 2],
])('for %s, the pictures of the business cards are drawn again or kept', async (change, fields, drawings) => {
  const displayName = `Kept for ${change}`;
  const card = { displayName, phoneNumber: '9000000001', website: 'https://old.example' };
  openPage(displayName, { profile: { code: 7, ...card } });
  await pass(2000);
  screen.unmount();
  jest.mocked(captureView).mockClear();
  openPage(displayName, { profile: { code: 7, ...card, ...fields } });
  await pass(2000);
  expect(screen.getAllByRole('button', { name: 'Business Card' })).toHaveLength(2);
  expect(captureView).toHaveBeenCalledTimes(drawings);
});

test('a combo and a coupon with the same number are two cards', () => {
  const complaint = jest.spyOn(console, 'error');
  const cards = ['Bogo Offer', 'Coupon'].map((type) => ({ uid: 17, type, title: type, url: '', text: '' }));
  renderInApp(<PromoteCardList cards={cards} share={jest.fn()} shareOnWhatsApp={jest.fn()} />);
  expect(complaint).not.toHaveBeenCalled();
  complaint.mockRestore();
});

const daily = { uid: 'diwali', title: 'Diwali', text: 'Sweets are here', banner_image_url: 'diwali.png' };
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTimeAsync });
const pressWhatsApp = () =>
  user.press(screen.getAllByRole('button', { name: 'Share on WhatsApp' })[0] as never);

test('a daily card goes to WhatsApp with the shop on it, or not at all', async () => {
  openPage('Ravi Stores', { offerBanners: [{ ...daily, type: 'REGULAR' }] });
  await pressWhatsApp();
  await endLoad('diwali.png', 'error');
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(shareToApp).not.toHaveBeenCalled();

  await pressWhatsApp();
  await endLoad('diwali.png', 'load');
  await pass(500);
  expect(shareToApp).toHaveBeenCalledTimes(1);
  expect(shareToApp).toHaveBeenCalledWith('whatsapp', {
    picture: 'file:///card.png',
    message: expect.stringMatching(/^Sweets are here\n\nVisit my website: .*share_cards/),
  });
});

test('a daily card that expires while the home is open is gone when the retailer comes back', async () => {
  const offerBanners = [{ ...daily, expiryDate: new Date(Date.now() + 1000).toISOString() }];
  renderInApp(<Page place="home" />, { main: { profile: { code: 7 }, offerBanners } });
  expect(screen.getByRole('button', { name: 'Diwali' })).toBeOnTheScreen();
  await pass(2000);
  act(() => appReturned.tell());
  expect(screen.queryByRole('button', { name: 'Diwali' })).toBeNull();
});

test('a double tap hands a card to WhatsApp once', async () => {
  openPage('Imran Stores', { offerBanners: [{ ...daily, type: 'POSTER' }] });
  jest.mocked(shareToApp).mockReturnValueOnce(new Promise(() => undefined));
  await pressWhatsApp();
  await pressWhatsApp();
  expect(jest.mocked(shareToApp).mock.calls).toEqual([
    ['whatsapp', { picture: 'diwali.png', message: expect.stringContaining('Visit my website') }],
  ]);
});

test('a card with texts of the shop’s own goes to the editor, also from its WhatsApp half', async () => {
  const { navigated } = openPage('Meena Stores', { offerBanners: [{ ...daily, type: 'CUSTOM' }] });
  const toEditor = { type: 'NAVIGATE', payload: { name: 'EditCard', params: { item: { uid: 'diwali' } } } };
  jest.mocked(isAppInstalled).mockResolvedValueOnce(false);
  await pressWhatsApp();
  expect(navigated).toEqual([]);
  await user.press(screen.getByRole('button', { name: 'Diwali' }));
  await user.press(screen.getByRole('button', { name: 'EDIT' }));
  await pressWhatsApp();
  expect(navigated).toMatchObject([toEditor, toEditor, toEditor]);
});
