import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Answer, NO_ANSWER } from '@/core/api/http';
import { daily } from '@/core/api/knowledgeApi';
import type { KnowledgeCenterPost, KnowledgeCenterQuery } from '@/core/api/types/knowledge';
import { errorToast } from '@/core/helpers/errorToast';
import { useOnReturn } from '@/core/hooks/focus';
import { createPager, emptyList, type Page, type PagedRows } from '@/core/hooks/pager';
import { tries } from '@/core/hooks/tries';
import { logEvent as logAttributionEvent } from '@/core/services/attributionTracking';
import { attributionEvents, screenNames } from '@/core/services/eventNames';
import { trackScreenLoad } from '@/core/services/trackTap';

const PAGE_SIZE = 6;
const TRIES = 3;
const PAUSE_MS = 1000;

type Post = KnowledgeCenterPost;

async function loadPage(query: KnowledgeCenterQuery, signal: AbortSignal): Promise<Answer<Page<Post>>> {
  const answer = await daily('GET', { ...query, limit: PAGE_SIZE }, undefined, signal);
  if (!answer.ok) return answer;
  const [section] = answer.data.data.result;
  // The server leaves out a section without matches. If the section is missing on a later page, that page has failed.
  if (!section && query.offset !== 0) return NO_ANSWER;
  return { ...answer, data: { results: section?.feeds ?? [], count: section?.feedsCount ?? 0 } };
}

/**
 * The posts of one section, with a search. Uses the pager directly, because `usePagedList` would clear the posts
 * while the retailer types and when the search is cleared.
 */
export function useSectionFeeds(section: KnowledgeCenterQuery) {
  const [list, setList] = useState<PagedRows<Post>>(() => emptyList(true));
  const [pager] = useState(() => createPager(setList, list));
  const [searchText, setSearchText] = useState(section.searchText ?? '');
  const searched = useRef(searchText);
  const [pause, setPause] = useState<{ ms: number } | null>({ ms: 0 });

  const begin = useEffectEvent(() => {
    setPause(null);
    pager.reset({
      load: ({ offset }, signal) =>
        tries(TRIES, () => loadPage({ ...section, searchText: searched.current, offset }, signal)),
      idOf: ({ id }) => id,
      onFailure: () => errorToast(),
    });
    pager.reload();
  });
  useEffect(() => {
    if (!pause) return;
    const timer = setTimeout(() => begin(), pause.ms);
    return () => clearTimeout(timer);
  }, [pause]);
  useEffect(() => pager.stop, [pager]);

  useOnReturn(() => {
    trackScreenLoad(screenNames.KNOWLEDGE_CENTER_FEED);
    logAttributionEvent(attributionEvents.KNOWLEDGE_CENTER_FEED);
    // With more than one page loaded, a reload would lose the retailer's scroll position.
    if (!pause && list.rows.length <= PAGE_SIZE) pager.refresh();
  });

  function setSearch(text: string, next: typeof pause) {
    pager.stop();
    searched.current = text;
    setSearchText(text);
    setPause(next);
  }

  const isBusy = list.status !== 'ready' && list.status !== 'failed';
  return {
    posts: list.rows,
    // A keystroke cancels the running request. Keep the spinner until the search starts if there are no posts to
    // show.
    isLoading: isBusy && (!pause || list.rows.length === 0),
    hasFailed: list.status === 'failed',
    searchText,
    handleChangeSearch: (text: string) => setSearch(text, { ms: PAUSE_MS }),

    beginSearch() {
      if (searchText === '') setSearch('', { ms: 0 });
    },

    stopSearching() {
      setSearch('', null);
      pager.reload();
    },

    handleLazyLoad() {
      if (!pause) pager.loadMore();
    },

    retry() {
      if (!pause) pager.retry();
    },
  };
}
