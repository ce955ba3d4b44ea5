import { useEffect, useState } from 'react';
import { openSound, type Sound, type SoundState } from '@/platform/sound';

const SILENT: SoundState = { isPlaying: false, position: 0, length: 0 };

/** Plays a sound, such as a voice note; null for none. It stops when the screen closes. */
export function useSound(source: string | number | null) {
  const [state, setState] = useState(SILENT);
  const [sound, setSound] = useState<Sound | null>(null);

  useEffect(() => {
    if (source === null) return;
    let isOpen = true;
    const opening = openSound(source, (next) => isOpen && setState(next));
    void opening.then((opened) => isOpen && setSound(opened));
    return () => {
      isOpen = false;
      setSound(null);
      setState(SILENT);
      void opening.then((opened) => opened?.close());
    };
  }, [source]);

  return {
    ...state,
    /** False while the sound loads, or if it can't be played. */
    isReady: sound !== null,
    play: () => sound?.play(),
    pause: () => sound?.pause(),
    seek: (seconds: number) => sound?.seek(seconds),
  };
}
