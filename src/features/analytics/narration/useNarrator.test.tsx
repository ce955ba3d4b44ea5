import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { audioFiles } from '@/core/constants/audioFiles';
import { createStore } from '@/core/state/store';
import type { LanguageCode } from '@/core/texts';
import { openSound } from '@/platform/sound';
import { useNarrator } from './useNarrator';

/** Like Android's player, it reports its length once it is ready, and throws at every call after its release. */
class MockPlayer {
  static all: MockPlayer[] = [];
  playing = false;
  duration = 0;
  isReleased = false;
  listener?: (status: object) => void;

  constructor(readonly source: string) {
    MockPlayer.all.push(this);
  }
  addListener(_event: string, listener: (status: object) => void) {
    this.listener = listener;
    return { remove: () => (this.listener = undefined) };
  }
  report(change: Partial<MockPlayer>, didJustFinish = false) {
    if (this.isReleased) throw new Error('Cannot use shared object that was already released');
    Object.assign(this, change);
    const status = { playing: this.playing, duration: this.duration, currentTime: 0, didJustFinish };
    void Promise.resolve().then(() => this.listener?.(status));
  }
  play = () => this.report({ playing: true });
  pause = () => this.report({ playing: false });
  seekTo = async () => {};
  remove() {}
  release = () => (this.isReleased = true);
}
jest.mock('expo-audio', () => ({ createAudioPlayer: (source: string) => new MockPlayer(source) }));
jest.mock('./recordings', () => ({ recordings: new Proxy({}, { get: (_, name) => () => name }) }));

const playingSources = () => MockPlayer.all.filter(({ playing }) => playing).map(({ source }) => source);
const latest = () => MockPlayer.all.at(-1);
const loads = (duration = 9) => act(async () => latest()?.report({ duration }));

function openScreen(language = 'en') {
  MockPlayer.all = [];
  const store = createStore({ language: language as LanguageCode });
  const listeners = new Set<() => void>();
  let isFocused = true;
  const screen = {
    isFocused: () => isFocused,
    addListener(_event: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContext value={screen as never}>{children}</NavigationContext>
    </Provider>
  );
  const { result, unmount } = renderHook(() => useNarrator(audioFiles.analytics.shopOffers), { wrapper });
  return {
    result,
    tap: (key: 'comboOffers' | 'freeProduct') => act(async () => result.current.handleAudio(key)),
    close: () => act(async () => unmount()),
    focus: (has: boolean) =>
      act(async () => {
        isFocused = has;
        for (const listener of listeners) listener();
      }),
  };
}

test.each([
  ['gu', ['combooffers_hi']],
  ['te', ['combooffers_en']],
  ['fr', []],
])('in %s a tap plays %j', async (language, recordings) => {
  await openScreen(language).tap('comboOffers');
  await loads();
  expect(playingSources()).toEqual(recordings);
});

test('the length is told in whole seconds, once the recording plays', async () => {
  const { result, tap } = openScreen();
  await tap('comboOffers');
  expect(result.current.audioDuration).toBe(0);
  await loads(65.2);
  expect(result.current.audioDuration).toBe(66);
  await tap('freeProduct');
  expect(result.current.audioDuration).toBe(0);
});

test('a second tap stops a recording, but one that has ended plays again at once', async () => {
  const { tap } = openScreen();
  await tap('comboOffers');
  await loads();
  await tap('comboOffers');
  expect(playingSources()).toEqual([]);

  await tap('comboOffers');
  await loads();
  await act(async () => latest()?.report({ playing: false }, true));
  await tap('comboOffers');
  await loads();
  expect(playingSources()).toEqual(['combooffers_en']);
});

test('what is still loading when another is asked for, or when the screen is left, never plays', async () => {
  const { tap, focus } = openScreen();
  await tap('comboOffers');
  await tap('freeProduct');
  await focus(false);
  await focus(true);
  expect(MockPlayer.all).toMatchObject([{ isReleased: true }, { isReleased: true }]);
});

test('a screen that is left stops its own recording, and leaves that of the next alone', async () => {
  const { tap, focus, close } = openScreen();
  await tap('comboOffers');
  await loads();
  await focus(false);
  expect(playingSources()).toEqual([]);

  (await openSound('voice note', () => {}))?.play();
  await close();
  expect(playingSources()).toEqual(['voice note']);
});

test('a retailer who leaves the app is not spoken to on coming back', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result, tap } = openScreen();
  await tap('comboOffers');
  await loads();
  await act(async () => listen.mock.lastCall?.[1]('background'));
  expect(result.current.audioPlaying).toBeUndefined();
  expect(latest()?.isReleased).toBe(true);
});
