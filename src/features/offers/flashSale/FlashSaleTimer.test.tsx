import { act, screen } from '@testing-library/react-native';
import { flashSale as loadFlashSale } from '@/core/api/offerApi';
import { renderInApp } from '@/ui/testing';
import { FlashSaleTimer } from './FlashSaleTimer';

jest.mock('@/core/api/offerApi', () => ({ flashSale: jest.fn() }));

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const pass = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));
const inTime = (ms: number) => new Date(Date.now() + ms).toISOString();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the days give way to a clock, which is right after the phone has slept', async () => {
  renderInApp(<FlashSaleTimer expiryDate={inTime(24 * HOUR + 5 * SECOND)} />);
  expect(screen.getByText('Expiring in 1 day')).toBeOnTheScreen();
  await pass(6 * SECOND);
  expect(screen.getByText('23:59:59')).toBeOnTheScreen();
  jest.setSystemTime(Date.now() + 20 * HOUR);
  await pass(SECOND);
  expect(screen.getByText('03:59:58')).toBeOnTheScreen();
});

test('an ended sale asks for the list once, though two timers show it and the list keeps it', async () => {
  const expiryDate = inTime(2 * SECOND);
  const page = { count: 1, results: [{ appExId: 1, expiryDate }] };
  jest.mocked(loadFlashSale).mockResolvedValue({ ok: true, status: 200, data: page });
  const timers = (
    <>
      <FlashSaleTimer expiryDate={expiryDate} />
      <FlashSaleTimer expiryDate={expiryDate} />
    </>
  );
  const { store, unmount } = renderInApp(timers);
  await pass(2 * SECOND);
  expect(screen.getAllByText('Sale ended')).toHaveLength(2);
  expect(store.getState().main.flashSale).toEqual(page);
  unmount();
  renderInApp(timers);
  await pass(60 * SECOND);
  expect(loadFlashSale).toHaveBeenCalledTimes(1);
});
