import { act, screen, userEvent } from '@testing-library/react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { FlatList } from 'react-native';
import { metrixImprovementTips, storePerfIndicators, unlockPremiumStoreIndicator } from '@/core/api/homeApi';
import type { Answer } from '@/core/api/http';
import { logEvent } from '@/core/services/engagementTracking';
import { Touchable } from '../Touchable';
import { renderInApp } from '../testing';
import { PerformanceImprovementTips } from './PerformanceImprovementTips';
import { StorePerformanceIndicators } from './StorePerformanceIndicators';

jest.mock('@/core/services/engagementTracking', () => ({ logEvent: jest.fn() }));
jest.mock('@/core/api/homeApi', () => ({
  metrixImprovementTips: jest.fn(),
  storePerfIndicators: jest.fn(),
  unlockPremiumStoreIndicator: jest.fn(),
}));

const GOLD = ['#FDC559', '#D08F10'];
const GREEN = ['#00B633', '#5DCA08'];
const RED = ['#FF4141', '#FE9878'];

const answer = <T,>(data: T) => ({ ok: true, status: 200, data: { data } }) as const;
const noAnswer = { ok: false, failure: { kind: 'no answer' } } as const;
const tip = { tagHeader: 'Well done', heading: 'Accept fast', tip: '<b>Be quick</b>\n\nPack well' };
const acceptance = { id: 'acceptance', displayText: 'Order Acceptance', rate: '96%', color: '#00B633' };
const cancellation = { id: 'cancellation', displayText: 'Cancellation', rate: '8%', color: '#FF4141' };

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(metrixImprovementTips).mockResolvedValue(answer(tip));
  jest.mocked(storePerfIndicators).mockResolvedValue(answer([acceptance, cancellation]));
  jest.mocked(unlockPremiumStoreIndicator).mockResolvedValue(noAnswer);
});
afterEach(() => jest.useRealTimers());

async function showBlock() {
  const view = renderInApp(<StorePerformanceIndicators ctSource="Orders" />);
  await act(async () => undefined);
  return view;
}

test.each([
  ['a failed load', noAnswer],
  ['an answer without metrics', { ok: true, status: 200, data: {} } as never],
])('after %s there is nothing to see', async (_case, metrics) => {
  jest.mocked(storePerfIndicators).mockResolvedValue(metrics);
  await showBlock();
  expect(unlockPremiumStoreIndicator).not.toHaveBeenCalled();
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  [/Order Acceptance/, 'acceptance', true, acceptance],
  [/Cancellation/, 'cancellation', false, cancellation],
])('%s opens its tips', async (name, id, isGreen, { displayText, rate }) => {
  await showBlock();
  await userEvent.press(screen.getByRole('button', { name }));
  expect(await screen.findByText('Accept fast')).toBeOnTheScreen();
  expect(metrixImprovementTips).toHaveBeenCalledWith(id, isGreen, expect.anything());
  expect(logEvent).toHaveBeenCalledWith('Performance Indicator Clicked', {
    title: displayText,
    value: rate,
    source: 'Orders',
  });
  // Tags are shown as plain text.
  expect(screen.getByText('<b>Be quick</b>')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText('Accept fast')).toBeNull();
  expect(storePerfIndicators).toHaveBeenCalledTimes(1);
});

test.each([
  ['acceptance', true, true, GREEN],
  ['acceptance', false, false, RED],
  ['nonpremiumshop', true, false, GOLD],
  ['premiumshop', false, false, GREEN],
  ['customermotivation1', true, false, GREEN],
  ['customermotivation2', false, false, RED],
])('tips for %s, green: %s', async (matrixType, isGreen, asked, colors) => {
  renderInApp(<PerformanceImprovementTips matrixType={matrixType} isGreen={isGreen} onClose={jest.fn()} />);
  await screen.findByText('Accept fast');
  expect(metrixImprovementTips).toHaveBeenCalledWith(matrixType, asked, expect.anything());
  expect(screen.UNSAFE_getByType(LinearGradient).props.colors).toEqual(colors);
});

test.each([
  ['https://videos.example/watch?v=aq_z-1&t=5', 'aq_z-1'],
  ['https://videos.example/watch?v=abc"><script>', 'abc'],
])('the video %s takes the place of the tips', async (videoLink, videoId) => {
  jest.mocked(metrixImprovementTips).mockResolvedValue(answer({ ...tip, videoLink, videoTitle: 'Pack' }));
  const { navigated } = await showBlock();
  await userEvent.press(screen.getByRole('button', { name: /Order Acceptance/ }));
  await userEvent.press(await screen.findByRole('button', { name: 'HELP VIDEO: Pack' }));
  expect(navigated).toMatchObject([
    { payload: { name: 'YoutubeHelp', params: { videoId, heading: 'Pack' } } },
  ]);
  expect(logEvent).toHaveBeenLastCalledWith('Performance Video Played', { title: 'Pack', url: videoLink });
  expect(screen.queryByText('Accept fast')).toBeNull();
});

test('tips that failed to load can be loaded again, and closed', async () => {
  jest.mocked(metrixImprovementTips).mockResolvedValueOnce(noAnswer);
  const close = jest.fn();
  renderInApp(<PerformanceImprovementTips matrixType="acceptance" onClose={close} />);
  const retry = await screen.findByRole('button', { name: 'RETRY' });
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(close).toHaveBeenCalledTimes(1);
  await userEvent.press(retry);
  expect(await screen.findByText('Accept fast')).toBeOnTheScreen();
});

function NextMetric() {
  const [metric, setMetric] = useState('first');
  return (
    <>
      <Touchable aria-label="Next metric" onPress={() => setMetric('second')} />
      <PerformanceImprovementTips matrixType={metric} onClose={jest.fn()} />
    </>
  );
}

test('an older answer never takes the place of a newer one', async () => {
  const waiting: ((tips: Answer<never>) => void)[] = [];
  jest
    .mocked(metrixImprovementTips)
    .mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
  const answerWith = (index: number, heading: string) =>
    act(async () => waiting[index]?.(answer({ ...tip, heading }) as never));

  renderInApp(<NextMetric />);
  await userEvent.press(screen.getByRole('button', { name: 'Next metric' }));
  await answerWith(1, 'For the second');
  await answerWith(0, 'For the first');
  expect(screen.getByText('For the second')).toBeOnTheScreen();
});

test('the messages run on by themselves and begin again after thirty rounds', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(() => undefined);
  const message = {
    id: 'premiumshop',
    text: '<b>12 customers</b> today',
    background: "['#FDC559', '#D08F10']",
  };
  jest.mocked(unlockPremiumStoreIndicator).mockResolvedValue(answer([message]));
  jest.useFakeTimers();
  await showBlock();
  await act(async () => jest.advanceTimersByTime(0));
  for (let step = 1; step <= 30; step++) await act(async () => jest.advanceTimersByTime(2500));
  const offsets = scroll.mock.calls.map(([{ offset }]) => offset);
  const width = offsets[0] ?? 0;
  expect(width).toBeGreaterThan(0);
  expect(offsets).toEqual([...Array.from({ length: 29 }, (_, index) => (index + 1) * width), 0]);
  scroll.mockRestore();

  await userEvent.press(screen.getByRole('button', { name: /12 customers today/ }));
  expect(logEvent).toHaveBeenCalledWith(expect.anything(), {
    title: '12 customers today',
    value: 'premiumshop',
    source: 'Orders',
  });
  await act(async () => jest.advanceTimersByTime(0));
  expect(metrixImprovementTips).toHaveBeenCalledWith('premiumshop', false, expect.anything());
});
