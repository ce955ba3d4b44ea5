import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import type { Explainer, RecordingName } from '@/core/constants/audioFiles';
import { useMain } from '@/core/state/hooks';
import { openSound } from '@/platform/sound';
import { useIsInFront } from '@/ui/useIsInFront';
import { recordings } from './recordings';

interface Narration<Key> {
  key: Key;
  recording: RecordingName;
}

interface Listener {
  onStart: (seconds: number) => void;
  onEnd: () => void;
}

/** Plays a recording once it has loaded. Returns a function that stops it, also before it has begun. */
function play(recording: RecordingName, { onStart, onEnd }: Listener): () => void {
  let stage: 'loading' | 'starting' | 'playing' | 'over' = 'loading';
  const opening = openSound(recordings[recording](), ({ length, isPlaying }) => {
    if (stage === 'loading' && length > 0) {
      stage = 'starting';
      void opening.then((sound) => {
        if (stage === 'over') return;
        sound?.play();
        onStart(Math.ceil(length));
      });
    } else if (stage === 'starting' && isPlaying) {
      stage = 'playing';
    } else if (stage === 'playing' && !isPlaying) {
      stage = 'over';
      onEnd();
    }
  });
  return () => {
    stage = 'over';
    void opening.then((sound) => sound?.close());
  };
}

/**
 * Plays the recorded explanations of one screen in the retailer's language, one at a time, and stops when the
 * retailer leaves the screen. A recording that can't be played is skipped without an error.
 */
export function useNarrator<Key extends string>(explainers: Record<Key, Explainer>) {
  const language = useMain((main) => main.language);
  const isInFront = useIsInFront();
  const [asked, setAsked] = useState<Narration<Key> | null>(null);
  const [started, setStarted] = useState<{ narration: Narration<Key>; seconds: number } | null>(null);
  const [ended, setEnded] = useState<Narration<Key> | null>(null);
  if (asked && !isInFront) setAsked(null);

  useEffect(() => {
    if (!asked) return;
    const silence = play(asked.recording, {
      onStart: (seconds) => setStarted({ narration: asked, seconds }),
      onEnd: () => setEnded(asked),
    });
    // Android only pauses the sound in the background and would go on when the retailer returns to the app.
    const app = AppState.addEventListener('change', (now) => {
      if (now === 'background') setAsked(null);
    });
    return () => {
      silence();
      app.remove();
    };
  }, [asked]);

  function start(key: Key) {
    const recording = explainers[key][language];
    setAsked(recording ? { key, recording } : null);
  }
  const stop = () => setAsked(null);

  return {
    /** The key of the last started explanation, until it is stopped. */
    audioPlaying: asked?.key,
    /** The length of that explanation in whole seconds; 0 until it plays. */
    audioDuration: started?.narration === asked ? started.seconds : 0,
    start,
    stop,
    /** Starts or stops an explanation, for a button that does both. */
    handleAudio: (key: Key) => (asked?.key === key && ended !== asked ? stop() : start(key)),
  };
}
