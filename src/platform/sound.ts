export interface SoundState {
  isPlaying: boolean;
  /** In seconds; the length is 0 until it is known. */
  position: number;
  length: number;
}

export interface Sound {
  play(): void;
  pause(): void;
  /** Goes to a second of the sound, at most to its ends. */
  seek(seconds: number): void;
  close(): void;
}

let playing: Sound | null = null;

/**
 * Opens a sound from an address, or one that comes with the app. `show` hears every change. Only one sound
 * plays at a time. Null: it can't be played here.
 */
export async function openSound(
  source: string | number,
  show: (state: SoundState) => void,
): Promise<Sound | null> {
  try {
    const { createAudioPlayer } = await import('expo-audio');
    const player = createAudioPlayer(source, { updateInterval: 250 });
    // A released player throws at every call.
    let isOpen = true;
    const updates = player.addListener('playbackStatusUpdate', (status) => {
      if (status.didJustFinish) {
        player.pause();
        void player.seekTo(0);
      }
      show({
        isPlaying: status.playing && !status.didJustFinish,
        position: status.didJustFinish ? 0 : status.currentTime,
        length: status.duration || 0,
      });
    });
    const sound: Sound = {
      play() {
        if (!isOpen) return;
        if (playing !== sound) playing?.pause();
        playing = sound;
        player.play();
      },
      pause() {
        if (isOpen) player.pause();
      },
      seek(seconds) {
        if (isOpen) void player.seekTo(Math.min(Math.max(seconds, 0), player.duration || 0));
      },
      close() {
        if (!isOpen) return;
        isOpen = false;
        if (playing === sound) playing = null;
        updates.remove();
        // Android's `remove` only strikes the player off a list.
        player.pause();
        player.remove();
        player.release();
      },
    };
    return sound;
  } catch {
    return null;
  }
}
