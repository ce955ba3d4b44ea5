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

/** Plays a recording as soon as it has loaded, unless it has been stopped by then. Answers how to stop it. */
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
 * Speaks the explainers of one screen in the retailer's language, one at a time, and only while the screen is
 * in front. A recording that can't be played stays silent.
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
    // Android would only pause it, and let it speak on when the retailer comes back to the app.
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
    /** The explainer that was asked for last, until it is stopped. */
    audioPlaying: asked?.key,
    /** Its length in whole seconds; 0 until it plays. */
    audioDuration: started?.narration === asked ? started.seconds : 0,
    start,
    stop,
    /** For a speaker that is its own stop button. */
    handleAudio: (key: Key) => (asked?.key === key && ended !== asked ? stop() : start(key)),
  };
}
