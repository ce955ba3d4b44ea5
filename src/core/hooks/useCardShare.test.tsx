import { act, renderHook } from '@testing-library/react-native';
import { captureView } from '@/platform/capture';
import { shareAnywhere, shareToApp } from '@/platform/share';
import { showToast } from '@/platform/toast';
import { useCardShare } from './useCardShare';

jest.mock('@/platform/capture', () => ({ captureView: jest.fn(async () => 'file:///card.png') }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/share', () => ({
  shareAnywhere: jest.fn(async () => 'cancelled'),
  shareToApp: jest.fn(async () => 'shared'),
}));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));

test('a card is captured once its pictures are there, and shared once with its text', async () => {
  const { result } = renderHook(() => useCardShare(['logo.png', undefined, 'rice.png']));
  await act(async () => {
    void result.current.share('Visit our shop', 'whatsapp');
  });
  expect(result.current.busy).toBe(true);
  await act(async () => {
    void result.current.share('Visit our shop', 'whatsapp');
    result.current.watch('logo.png').onLoad();
  });
  expect(captureView).not.toHaveBeenCalled();

  await act(async () => result.current.watch('rice.png').onError());
  expect(shareToApp).toHaveBeenCalledTimes(1);
  expect(shareToApp).toHaveBeenCalledWith('whatsapp', {
    message: 'Visit our shop',
    picture: 'file:///card.png',
  });
  expect(result.current.busy).toBe(false);
  expect(showToast).not.toHaveBeenCalled();
});

test('a picture that never comes holds up nobody for long, and changing one’s mind is no failure', async () => {
  const { result } = renderHook(() => useCardShare(['lost.png']));
  act(() => void result.current.share('Offers'));
  await pass(10_000);
  expect(shareAnywhere).toHaveBeenCalledTimes(1);
  expect(showToast).not.toHaveBeenCalled();
});

test('a card that cannot be captured is not sent as a text alone, and the retailer is told', async () => {
  jest.mocked(captureView).mockResolvedValueOnce(null);
  const { result } = renderHook(() => useCardShare());
  await act(async () => void (await result.current.share('Offers')));
  expect(shareAnywhere).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledTimes(1);
});
