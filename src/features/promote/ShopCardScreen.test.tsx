import { act, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { offerCards } from '@/core/api/offerApi';
import { setLastShareOfferSeen } from '@/core/storage/appStorage';
import { renderInApp } from '@/ui/testing';
import { ShopCardScreen } from './ShopCardScreen';

jest.mock('@/ui/AppHeader', () => ({ AppHeader: () => null }));
jest.mock('@/core/api/offerApi');
jest.mock('@/core/storage/appStorage', () => ({
  ...jest.requireActual('@/core/storage/appStorage'),
  setLastShareOfferSeen: jest.fn(),
}));

test('the newest card is remembered wherever it stands, and a pull that fails keeps the cards', async () => {
  const results = [
    { uid: 'old', created_at: '2024-03-01T08:00:00Z' },
    { uid: 'new', created_at: '2024-03-02T08:00:00Z' },
    { uid: 'undated' },
  ];
  jest.mocked(offerCards).mockResolvedValueOnce({ ok: true, status: 200, data: { count: 3, results } });
  renderInApp(<ShopCardScreen />, { main: { profile: { code: 7, onHomeDelivery: true } } });
  const cards = (await screen.findAllByRole('button', { name: 'Share' })).length;
  expect(jest.mocked(setLastShareOfferSeen).mock.calls).toEqual([[Date.parse('2024-03-02T08:00:00Z')]]);

  jest.mocked(offerCards).mockResolvedValueOnce({ ok: false, failure: { kind: 'no answer' } });
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;
  await act(async () => control().onRefresh());
  expect(offerCards).toHaveBeenCalledTimes(2);
  expect(control().refreshing).toBe(false);
  expect(screen.getAllByRole('button', { name: 'Share' })).toHaveLength(cards);
});
