export interface SoundState {
  isPlaying: boolean;
  /** In seconds. `length` is 0 until it is known. */
  position: number;
  length: number;
}

export interface Sound {
  play(): void;
  pause(): void;
  /** Jumps to a position in seconds, limited to the length of the sound. */
  seek(seconds: number): void;
  close(): void;
}

let playing: Sound | null = null;

/**
 * Opens a sound from an address or from the app's assets, and calls `show` at every change. Only one sound plays at a
 * time. Null if the sound can't be played.
 */
export async function openSound(
  source: string | number,
  show: (state: SoundState) => void,
): Promise<Sound | null> {
  try {
    const { createAudioPlayer } = await import('expo-audio');
    const player = createAudioPlayer(source, { updateInterval: 250 });
    // Calling a released player throws.
    let isOpen = true;
    let hasGivenUp = false;
    const updates = player.addListener('playbackStatusUpdate', (status) => {
      hasGivenUp = status.playbackState === 'idle';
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
        // After a failure, such as without a connection, Android's player stays silent until it loads the sound again.
        if (hasGivenUp) player.replace(source);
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
        // On Android, `remove` alone doesn't stop the sound.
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
