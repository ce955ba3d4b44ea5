import { openSound } from './sound';

/** Behaves as on Android, where `remove` doesn't stop the sound, and a released player throws at every call. */
class MockPlayer {
  static all: MockPlayer[] = [];
  isSounding = false;
  isReleased = false;
  listeners = new Set<(status: object) => void>();

  constructor() {
    MockPlayer.all.push(this);
  }
  native(work = () => {}) {
    if (this.isReleased) throw new Error('Cannot use shared object that was already released');
    work();
  }
  get duration() {
    this.native();
    return 9;
  }
  addListener(_event: string, listener: (status: object) => void) {
    this.listeners.add(listener);
    return { remove: () => this.listeners.delete(listener) };
  }
  play = () => this.native(() => (this.isSounding = true));
  pause = () => this.native(() => (this.isSounding = false));
  replace = jest.fn();
  seekTo = async () => this.native();
  remove = () => this.native();
  release = () => (this.isReleased = true);
}
jest.mock('expo-audio', () => ({ createAudioPlayer: () => new MockPlayer() }));

test('a closed sound is silent and released, and bears whatever comes late', async () => {
  const show = jest.fn();
  const [first, second] = [await openSound('first.m4a', show), await openSound('second.m4a', show)];
  first?.play();
  second?.play();
  expect(MockPlayer.all).toMatchObject([{ isSounding: false }, { isSounding: true }]);

  second?.close();
  expect(MockPlayer.all[1]).toMatchObject({ isSounding: false, isReleased: true });
  for (const listener of MockPlayer.all[1]?.listeners ?? []) listener({ didJustFinish: true });
  second?.play();
  second?.pause();
  second?.seek(3);
  second?.close();
  first?.play();
  expect(MockPlayer.all).toMatchObject([{ isSounding: true }, { isSounding: false }]);
  expect(show).not.toHaveBeenCalled();
});

test('a sound that could not be loaded is loaded again when the retailer plays it', async () => {
  const sound = await openSound('note.m4a', () => undefined);
  const player = MockPlayer.all.at(-1);
  const report = (playbackState: string) => player?.listeners.forEach((tell) => void tell({ playbackState }));
  report('buffering');
  sound?.play();
  expect(player?.replace).not.toHaveBeenCalled();
  report('idle');
  sound?.play();
  expect(player?.replace).toHaveBeenCalledWith('note.m4a');
});
