import type { Sound, SoundState } from './sound';

let playing: Sound | null = null;

/** Uses the browser's own player: with the package's, a refusal to play becomes an uncaught error. */
export async function openSound(
  source: string | number,
  show: (state: SoundState) => void,
): Promise<Sound | null> {
  // In a browser the app's own sounds are addresses too.
  const player = new Audio(String(source));
  const whileOpen = new AbortController();
  const length = () => (Number.isFinite(player.duration) ? player.duration : 0);

  function tell() {
    if (player.ended) player.currentTime = 0;
    show({ isPlaying: !player.paused && !player.error, position: player.currentTime, length: length() });
  }
  for (const change of ['durationchange', 'play', 'pause', 'timeupdate', 'ended', 'error'])
    player.addEventListener(change, tell, { signal: whileOpen.signal });

  const sound: Sound = {
    play() {
      if (playing !== sound) playing?.pause();
      playing = sound;
      if (player.error) player.load();
      // Fails if the sound can't be loaded or is paused before it begins. Both show as not playing.
      player.play().catch(() => undefined);
    },
    pause: () => player.pause(),
    seek(seconds) {
      player.currentTime = Math.min(Math.max(seconds, 0), length());
    },
    close() {
      if (playing === sound) playing = null;
      whileOpen.abort();
      player.removeAttribute('src');
      player.load();
    },
  };
  return sound;
}
