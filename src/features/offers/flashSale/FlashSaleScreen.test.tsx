import { act, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { FlashSaleScreen } from './FlashSaleScreen';

jest.mock('@/core/api/offerApi', () => ({ flashSale: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
const { flashSale } = jest.requireMock('@/core/api/offerApi');

const ghee = { appExId: 1, displayName: 'Cow Ghee' };
const rice = { appExId: 2, displayName: 'Basmati Rice' };
const answer = (...results: object[]) => ({
  ok: true,
  status: 200,
  data: { count: results.length, results },
});

test('a pull that fails keeps the list and says so once, and the next one brings it up to date', async () => {
  flashSale.mockResolvedValue(answer(ghee));
  renderInApp(<FlashSaleScreen />);
  expect(await screen.findByText('Cow Ghee')).toBeOnTheScreen();
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;
  const pull = () => act(async () => control().onRefresh());

  flashSale.mockClear().mockResolvedValue({ ok: false, failure: { kind: 'no answer' } });
  await pull();
  expect(flashSale).toHaveBeenCalledTimes(3);
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Cow Ghee')).toBeOnTheScreen();
  expect(control().refreshing).toBe(false);

  flashSale.mockResolvedValue(answer(rice));
  await pull();
  expect(screen.queryByText('Cow Ghee')).not.toBeOnTheScreen();
  expect(screen.getByText('Basmati Rice')).toBeOnTheScreen();
});
