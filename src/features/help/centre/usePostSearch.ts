import { useEffect, useEffectEvent, useState } from 'react';
import { daily } from '@/core/api/knowledgeApi';
import type { KnowledgeCenterQuery, KnowledgeCenterSection } from '@/core/api/types/knowledge';
import { errorToast } from '@/core/helpers/errorToast';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { useNavigator } from '@/core/navigation/routes';

const PAUSE_MS = 100;
/** The panel stays open during the transition to the next screen. */
const STOP_AFTER_LEAVING_MS = 1000;

/** The search of the knowledge centre, limited to the given language and tag. */
export function usePostSearch(within: KnowledgeCenterQuery, onAnswered: (searchText: string) => void) {
  const navigator = useNavigator();
  const latest = useLatestRequest();
  const [searchText, setSearchText] = useState('');
  /** Null while the panel is closed. */
  const [searchResult, setSearchResult] = useState<KnowledgeCenterSection[] | null>(null);
  const [pause, setPause] = useState<{ ms: number } | null>(null);
  const [isAsking, setIsAsking] = useState(false);
  const [leaving, setLeaving] = useState<{ ms: number } | null>(null);

  function cancelRequest() {
    latest.cancel();
    setIsAsking(false);
  }

  function stopSearching() {
    cancelRequest();
    setPause(null);
    setLeaving(null);
    setSearchText('');
    setSearchResult(null);
  }

  function handleChangeSearch(text: string, ms = PAUSE_MS) {
    cancelRequest();
    setLeaving(null);
    setSearchText(text);
    setPause({ ms });
  }

  const handleLoadSearchResult = useEffectEvent(() => {
    setPause(null);
    setIsAsking(true);
    latest.ask(
      (signal) => daily('GET', { ...within, searchText }, undefined, signal),
      (answer) => {
        setIsAsking(false);
        if (!answer.ok) return errorToast();
        setSearchResult(answer.data.data.result);
        onAnswered(searchText);
      },
    );
  });
  useEffect(() => {
    if (!pause) return;
    const timer = setTimeout(() => handleLoadSearchResult(), pause.ms);
    return () => clearTimeout(timer);
  }, [pause]);

  useEffect(
    () => navigator.addListener('blur', () => setLeaving({ ms: STOP_AFTER_LEAVING_MS })),
    [navigator],
  );
  const stop = useEffectEvent(stopSearching);
  useEffect(() => {
    if (!leaving) return;
    const timer = setTimeout(() => stop(), leaving.ms);
    return () => clearTimeout(timer);
  }, [leaving]);

  return {
    searchText,
    searchResult,
    loadingSearchResult: pause !== null || isAsking,
    handleChangeSearch,
    stopSearching,
    cancelRequest,
  };
}
