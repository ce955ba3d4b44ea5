import { useEffect, useEffectEvent } from 'react';

/** News of one kind of change: whoever makes the change tells it, and every open screen that listens learns of it. */
export interface Signal<News> {
  tell(news: News): void;
  /** Returns how to stop listening. */
  listen(listener: (news: News) => void): () => void;
}

export function signal<News = void>(): Signal<News> {
  const listeners = new Set<(news: News) => void>();
  return {
    tell(news) {
      // A copy, since a listener may stop listening, or another one begin, while the news goes round.
      for (const listener of [...listeners]) listener(news);
    },
    listen(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** Runs the action at each news, for as long as the component is mounted. */
export function useSignal<News>(source: Signal<News>, action: (news: News) => void) {
  const hear = useEffectEvent(action);
  useEffect(() => source.listen((news) => hear(news)), [source]);
}
