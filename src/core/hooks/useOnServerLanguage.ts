import { useEffect, useEffectEvent, useRef } from 'react';
import { useMain } from '@/core/state/hooks';

/**
 * Runs the action once the server has a new language for the shop, since the server's own texts are then in
 * that language.
 */
export function useOnServerLanguage(action: () => void) {
  const language = useMain((main) => main.profile?.language_selected);
  const lastLanguage = useRef(language);
  const run = useEffectEvent(action);

  useEffect(() => {
    // After a sign-out there is no profile, which isn't a change of language.
    if (!language || language === lastLanguage.current) return;
    lastLanguage.current = language;
    run();
  }, [language]);
}
