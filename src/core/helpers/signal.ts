import { useEffect, useEffectEvent } from 'react';

/** Tells all open screens about a change, such as a changed order. */
export interface Signal<News> {
  tell(news: News): void;
  /** Returns a function that stops the listening. */
  listen(listener: (news: News) => void): () => void;
}

export function signal<News = void>(): Signal<News> {
  const listeners = new Set<(news: News) => void>();
  return {
    tell(news) {
      // Copied, since listeners may be added or removed during the loop.
      for (const listener of [...listeners]) listener(news);
    },
    listen(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** Runs the action at each news while the component is mounted. */
export function useSignal<News>(source: Signal<News>, action: (news: News) => void) {
  const run = useEffectEvent(action);
  useEffect(() => source.listen((news) => run(news)), [source]);
}
