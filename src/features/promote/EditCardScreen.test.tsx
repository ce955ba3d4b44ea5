import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import type { Profile } from '@/core/api/types/account';
import { captureView } from '@/platform/capture';
import { renderInApp } from '@/ui/testing';
import { EditCardScreen } from './EditCardScreen';

jest.mock('@/ui/AppHeader', () => ({ AppHeader: () => null }));
jest.mock('@/core/services/engagementTracking');
jest.mock('@/core/services/marketingTracking');
jest.mock('@/platform/capture', () => ({ captureView: jest.fn(async () => 'file:///card.png') }));
jest.mock('@/platform/connectivity', () => ({ isOnline: async () => true }));

const profile: Profile = { code: 7, displayName: 'Asha Stores' };
const item = {
  uid: 'diwali',
  banner_image_url: 'https://pictures.example/diwali.png',
  headerOne: { text: 'Happy Diwali', isOption: false, textLimit: '25', schema: { color: 'YELLOW' } },
  headerTwo: { text: 'Sweets are here', isOption: true, textLimit: 25 },
  footer: { text: 'Order before 6 pm', isOption: false, textLimit: 10 },
};

const openEditor = (card: unknown) =>
  renderInApp(<EditCardScreen />, { main: { profile }, params: { item: card } });
const picture = () => screen.UNSAFE_getByProps({ source: item.banner_image_url, loading: 'eager' });
const share = () => screen.getByRole('button', { name: 'Share' });

test('the retailer writes where the card allows it, as much as it allows', async () => {
  openEditor(item);
  expect(screen.queryByLabelText('Sub Header')).toBeNull();
  expect(screen.getByText('10/10')).toBeOnTheScreen();

  const header = screen.getByLabelText('Header');
  await userEvent.clear(header);
  expect(screen.getByText('00/25')).toBeOnTheScreen();
  await userEvent.type(header, 'Happy new year to everybody');
  expect(screen.getByText('Happy new year to everybo')).toBeOnTheScreen();
  expect(screen.getByText('25/25')).toBeOnTheScreen();
});

test('a card goes out with its picture only', async () => {
  openEditor(item);
  await act(async () => fireEvent(picture(), 'error'));
  await userEvent.press(await screen.findByRole('button', { name: 'RETRY' }));
  await userEvent.press(share());
  expect(share()).toBeDisabled();
  expect(captureView).not.toHaveBeenCalled();

  await act(async () => fireEvent(picture(), 'load'));
  expect(await screen.findByText('Share Options')).toBeOnTheScreen();
});

test.each([undefined, 'a text', { uid: 'no picture' }])(
  'without a card (%j), the retailer chooses one',
  (card) => {
    const { navigated } = openEditor(card);
    expect(navigated).toMatchObject([{ type: 'POP_TO', payload: { name: 'PromoteShop' } }]);
  },
);

test('a card that lacks what it should have is still drawn', () => {
  const broken = {
    headerOne: 'text',
    headerTwo: { text: 7, isOption: false, textLimit: 'many' },
    footer: null,
  };
  openEditor({ ...item, ...broken });
  expect(screen.getByText('7')).toBeOnTheScreen();
});
