/*
 * Runs `useShare` inside a rendered page, while the capture, the download, the share targets and
 * the toast are mocks that succeed unless a test says otherwise. `Page` hands out the hook's
 * latest result and its navigator, the tests act through `run`, and the mocks' calls show what
 * would have reached the phone.
 */
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { updateState } from '@/core/state/actions';
import { stateStore } from '@/core/state/store';
import { stringsTable } from '@/core/texts';
import { captureView } from '@/platform/capture';
import { download } from '@/platform/files';
import { shareAnywhere, shareToApp } from '@/platform/share';
import { showToast } from '@/platform/toast';
import { AppImage } from '../AppImage';
import { renderInApp } from '../testing';
import { type Share, useShare } from './useShare';

jest.mock('@/platform/capture', () => ({ captureView: jest.fn(async () => 'file:///card.png') }));
jest.mock('@/platform/files', () => ({ download: jest.fn(async () => 'file:///fetched.jpg') }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/share', () => ({
  isAppInstalled: jest.fn(async () => true),
  shareAnywhere: jest.fn(async () => 'shared'),
  shareToApp: jest.fn(async () => 'shared'),
}));

const onSheetClose = jest.fn();
/**
 * Replaced on each render of `Page`, so read it anew after a `run`: a copy taken earlier keeps the
 * old `isSheetOpen`.
 */
let sharing: ReturnType<typeof useShare>;
let page: { isFocused: () => boolean };
const keep = (latest: typeof sharing, navigator: typeof page) => {
  sharing = latest;
  page = navigator;
};

function Page() {
  const latest = useShare({ onSheetClose });
  keep(latest, useNavigation());
  return latest.sheet;
}

/**
 * The action's promise is dropped with `void`, since waiting for a share whose picture is still to
 * come would hang here. The 500 ms then let pending timers fire on the fake clock.
 */
async function run(action: () => unknown) {
  await act(async () => void action());
  await act(() => jest.advanceTimersByTimeAsync(500));
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  stateStore.dispatch(updateState({ Strings: stringsTable }));
  renderInApp(<Page />);
});
afterEach(() => jest.useRealTimers());

const message = 'Buy Dal';
const card = { message, card: <View /> };
const fetched = { message, picture: 'https://dal.png', fetchesFirst: true };

// One row for each way through `withPicture`. The text's null picture has to arrive as undefined.
test.each<[string, Share, string | undefined]>([
  ['a text', { message, picture: null }, undefined],
  ['a card', card, 'file:///card.png'],
  ["a server's picture", fetched, 'file:///fetched.jpg'],
])('%s goes through the sheet, and straight to WhatsApp', async (_, content, picture) => {
  await run(() => sharing.share({ ...content, preview: 'Dal for you' }));
  expect(screen.getByText('Dal for you')).toBeOnTheScreen();
  await run(() => fireEvent.press(screen.getByRole('button', { name: 'Others' })));
  expect(shareAnywhere).toHaveBeenCalledWith(expect.objectContaining({ message, picture }));
  expect(onSheetClose).toHaveBeenCalledTimes(1);
  expect(sharing.isSheetOpen).toBe(false);

  // The second call adds nothing: `send` refuses the same subject while a share is running, and
  // `sent` holds further presses back for a second.
  await run(() => [sharing.shareOnWhatsApp(content), sharing.shareOnWhatsApp(content)]);
  expect(jest.mocked(shareToApp).mock.calls).toEqual([['whatsapp', { message, picture }]]);
});

test.each([
  ['captured', card, captureView],
  ['fetched', fetched, download],
])("a picture that can't be %s is told, and the next press tries again", async (_, content, step) => {
  // Only the first attempt gets null. The second can start because `send` clears `running` after a
  // failure too.
  jest.mocked(step).mockResolvedValueOnce(null);
  await run(() => sharing.share(content));
  expect(jest.mocked(showToast).mock.calls).toEqual([['Error Occurred']]);
  expect(sharing.isSheetOpen).toBe(false);
  await run(() => sharing.share(content));
  expect(sharing.isSheetOpen).toBe(true);
});

test('a card is shared though its picture takes half a minute on a poor line', async () => {
  await run(() => sharing.share({ message, card: <AppImage source="https://dal.png" label="" /> }));
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  // The image's `load` comes only now, so `capture` has to wait longer than 30 seconds.
  await run(() => fireEvent(screen.UNSAFE_getByProps({ loading: 'eager' }), 'load'));
  expect(sharing.isSheetOpen).toBe(true);
});

test.each([
  ['left', () => screen.unmount()],
  ['opened another page', () => jest.spyOn(page, 'isFocused').mockReturnValue(false)],
])('WhatsApp stays closed for a retailer who %s while the picture was fetched', async (_, goOn) => {
  // Keeps the download pending until the retailer has gone, so that `isStillWanted` turns false
  // before the picture arrives and `deliver` isn't reached.
  let arrive = (_file: string) => {};
  jest.mocked(download).mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await run(() => sharing.shareOnWhatsApp(fetched));
  goOn();
  await run(() => arrive('file:///fetched.jpg'));
  expect(shareToApp).not.toHaveBeenCalled();
});
