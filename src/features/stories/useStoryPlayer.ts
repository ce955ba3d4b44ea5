import { useEffect, useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { useStore } from 'react-redux';
import { useNavigator } from '@/core/navigation/routes';
import type { RootState } from '@/core/state/store';
import { useLeave } from '@/ui/useLeave';
import { storyPlayer } from './storyPlayer';

/** Plays the stories while the screen is visible. On closing, what was seen and liked goes into the store. */
export function useStoryPlayer(storyId?: number) {
  const navigator = useNavigator();
  const store = useStore<RootState>();
  const [player] = useState(() => storyPlayer(store, storyId));
  const state = useSyncExternalStore(player.subscribe, player.getState);

  useEffect(() => {
    const { run } = player;
    if (!navigator.isFocused()) run.hold('covered');
    if (AppState.currentState === 'background') run.hold('background');
    const stopBlur = navigator.addListener('blur', () => run.hold('covered'));
    const stopFocus = navigator.addListener('focus', () => run.release('covered'));
    const app = AppState.addEventListener('change', (now) => {
      if (now !== 'active') return run.hold('background');
      // Some phones don't report that their share dialog was closed.
      run.release('dialog');
      run.release('background');
    });
    run.start();
    return () => {
      stopBlur();
      stopFocus();
      app.remove();
    };
  }, [navigator, player]);

  useEffect(() => player.close, [player]);
  useLeave(state.hasEnded);

  return { ...state, player };
}
