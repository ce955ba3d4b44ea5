import { useEffect, useEffectEvent, useState } from 'react';
import { useToday } from '@/core/hooks/useToday';
import { storiesLoadRequest } from '@/core/state/actions';
import { useDispatch, useMain } from '@/core/state/hooks';

type Load = 'loading' | 'done' | 'failed';

/** Loads the stories when the store has none yet, or lacks the one that a link names, and again on each new day. */
export function useHeldStories(storyId?: number) {
  const dispatch = useDispatch();
  const language = useMain((main) => main.language);
  const results = useMain((main) => main.stories?.results) ?? [];
  const isHeld = results.some(({ id }) => !storyId || id === storyId);
  const [load, setLoad] = useState<Load>(isHeld ? 'done' : 'loading');
  const today = useToday();
  const [day, setDay] = useState(today);
  // The screen goes dark while the stories run. In the morning they would offer to share what has ended.
  if (day !== today) {
    setDay(today);
    setLoad('loading');
  }

  const ask = useEffectEvent(() => {
    const endAs = (outcome: Load) => ({ type: 'async', callback: () => setLoad(outcome) }) as const;
    dispatch(storiesLoadRequest(endAs('done'), endAs('failed'), language));
  });
  useEffect(() => {
    if (load === 'loading') ask();
  }, [load]);

  function kind() {
    if (load === 'loading') return 'loading';
    if (results.length > 0) return 'ready';
    return load === 'failed' ? 'failed' : 'empty';
  }
  return { kind: kind(), retry: () => setLoad('loading') } as const;
}
