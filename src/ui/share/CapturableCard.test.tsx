import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { PATIENCE_MS, useCardCapture } from '@/core/hooks/useCardCapture';
import { captureView } from '@/platform/capture';
import { showToast } from '@/platform/toast';
import { AppImage } from '../AppImage';
import { PictureIcon } from '../drawings/PictureIcon';
import { CapturableCard } from './CapturableCard';

jest.mock('@/platform/capture', () => ({ captureView: jest.fn(async () => 'file:///card.png') }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const onCaptured = jest.fn();
let capture: ReturnType<typeof useCardCapture>['capture'];
const keep = (latest: typeof capture) => {
  capture = latest;
};

function Card({ pictures, placeholder }: { pictures: string[]; placeholder?: string }) {
  const { card, capture } = useCardCapture();
  keep(capture);
  return (
    <CapturableCard card={card}>
      {pictures.map((source) => (
        <AppImage key={source} source={source} placeholder={placeholder} label="" />
      ))}
    </CapturableCard>
  );
}

const pass = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));
const share = () => act(async () => capture(onCaptured));
const image = (source: string) => screen.UNSAFE_getByProps({ source, loading: 'eager' });
async function fire(source: string, event: 'load' | 'error') {
  await act(async () => fireEvent(image(source), event));
  await pass(500);
}

test('the pictures on a card are those that Android can capture, and are there at once', () => {
  render(<Card pictures={['rice.png']} />);
  expect(screen.UNSAFE_getByType(Image).props).toMatchObject({
    source: { uri: 'rice.png' },
    fadeDuration: 0,
  });
});

test('a card is captured once all its pictures are there, and once for two presses', async () => {
  render(<Card pictures={['logo.png', 'rice.png']} />);
  await share();
  await share();
  await fire('logo.png', 'load');
  expect(captureView).not.toHaveBeenCalled();
  await fire('rice.png', 'load');
  expect(onCaptured.mock.calls).toEqual([['file:///card.png']]);
  expect(showToast).not.toHaveBeenCalled();
});

test.each([
  ['fails', () => fire('rice.png', 'error')],
  ['never comes', () => pass(PATIENCE_MS)],
])('a card whose picture %s is not sent, and the next press fetches it anew', async (_, lose) => {
  render(<Card pictures={['rice.png']} />);
  const lost = image('rice.png');
  await share();
  await lose();
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(captureView).not.toHaveBeenCalled();

  await share();
  expect(image('rice.png') === lost).toBe(false);
  await fire('rice.png', 'load');
  expect(onCaptured).toHaveBeenCalledTimes(1);
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('a picture that is lost leaves its sign on the card until it is asked for again', async () => {
  render(<Card pictures={['rice.png']} />);
  await fire('rice.png', 'error');
  expect(screen.UNSAFE_queryByType(PictureIcon)).not.toBeNull();
  await share();
  expect(screen.UNSAFE_queryByType(PictureIcon)).toBeNull();
});

test('a picture whose address is dead gives way to its placeholder, once it has failed twice', async () => {
  render(<Card pictures={['rice.png']} placeholder="product.png" />);
  await share();
  await fire('rice.png', 'error');
  await fire('rice.png', 'error');
  expect(captureView).not.toHaveBeenCalled();
  await fire('product.png', 'load');
  expect(onCaptured).toHaveBeenCalledTimes(1);
});

test.each([
  ['fails', Promise.resolve(null)],
  ['never ends', new Promise<null>(() => undefined)],
])('the retailer is told of a capture that %s', async (_, outcome) => {
  jest.mocked(captureView).mockReturnValueOnce(outcome);
  render(<Card pictures={[]} />);
  await share();
  await pass(PATIENCE_MS);
  expect(onCaptured).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('a retailer who has left the page hears nothing more', async () => {
  render(<Card pictures={['rice.png']} />);
  await share();
  screen.unmount();
  await pass(PATIENCE_MS);
  expect(showToast).not.toHaveBeenCalled();
});
