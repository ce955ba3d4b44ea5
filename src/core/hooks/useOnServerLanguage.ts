import { useEffect, useEffectEvent, useRef } from 'react';
import { useMain } from '@/core/state/hooks';

/** Runs the action when the server has learnt a new language: what it words itself comes in that one from now on. */
export function useOnServerLanguage(action: () => void) {
  const language = useMain((main) => main.profile?.language_selected);
  const lastLanguage = useRef(language);
  const run = useEffectEvent(action);

  useEffect(() => {
    // A sign-out takes the profile away, which is no news of a language.
    if (!language || language === lastLanguage.current) return;
    lastLanguage.current = language;
    run();
  }, [language]);
}
