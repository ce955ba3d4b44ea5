import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { StoreReview } from '@/core/api/types/home';
import { type StickerKey, stickersInfo } from '@/core/constants/stickersInfo';
import { trackTap } from '@/core/services/trackTap';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { ComplimentStickerShare } from './ComplimentStickerShare';
import type { ShowShareSticker } from './types';

jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/core/services/trackTap', () => ({ trackTap: jest.fn() }));
jest.mock('@/platform/capture', () => ({ captureView: async () => null }));

const key: StickerKey = 'positive_super_fast_delivery';
const review: StoreReview = { id: 1, customer_name: '', created_at: '', rating: 5, content: 'So quick!' };
const sticker: ShowShareSticker = {
  feedbackType: 'POSITIVE_FEEDBACK',
  stickerType: 'AGGREGATED',
  aggregatedStickerData: null,
  customerReview: null,
  stickerInfo: stickersInfo[key],
};

test.each([
  [1, '01', '01 compliment!'],
  [9, '09', '09 compliments!'],
  [10, '10', '10 compliments!'],
])('a total of %i reads %s', (count, badge, line) => {
  const total = { ...sticker, aggregatedStickerData: { key, count } };
  renderInApp(<ComplimentStickerShare showShareSticker={total} goBack={jest.fn()} />);
  expect(screen.getByText(badge)).toBeOnTheScreen();
  expect(screen.getByText(line)).toBeOnTheScreen();
});

test('a card that cannot be captured opens no share sheet, and the retailer is told', async () => {
  const log = jest.fn();
  const compliment: ShowShareSticker = { ...sticker, stickerType: 'SINGLE', customerReview: review };
  renderInApp(<ComplimentStickerShare showShareSticker={compliment} goBack={jest.fn()} CTEventLog={log} />);
  expect(screen.getByText('Kirovo User')).toBeOnTheScreen();

  fireEvent(screen.UNSAFE_getByProps({ source: sticker.stickerInfo.url, loading: 'eager' }), 'load');
  await userEvent.press(screen.getByRole('button', { name: 'SHARE WITH CUSTOMERS' }));
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('Share Options')).toBeNull();
  expect(log).toHaveBeenCalledTimes(1);
  const [told] = jest.mocked(trackTap).mock.calls.at(-1) ?? [];
  expect(told).toMatchObject({ reviewContent: 'So quick!', stickerType: 'Superfast Delivery' });
  expect(told).not.toHaveProperty('appreciationCount');
});
