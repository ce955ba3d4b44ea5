import { useState } from 'react';
import { daily } from '@/core/api/knowledgeApi';
import type {
  KnowledgeCenterPost,
  KnowledgeCenterSection,
  KnowledgeCenterTag,
} from '@/core/api/types/knowledge';
import { errorToast } from '@/core/helpers/errorToast';
import { useOnReturn } from '@/core/hooks/focus';
import { useRequest } from '@/core/hooks/useRequest';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { logEvent as logAttributionEvent } from '@/core/services/attributionTracking';
import { logButtonClick } from '@/core/services/engagementTracking';
import { attributionEvents, buttonNames, screenNames } from '@/core/services/eventNames';
import { trackScreenLoad } from '@/core/services/trackTap';
import type { LanguageCode } from '@/core/texts';
import { useText } from '@/ui/useText';
import { isVideo, openPost } from '../posts/postActions';
import { useStoreOfEvents } from '../posts/useStoreOfEvents';
import { searchEvents } from './searchEvents';
import { usePostSearch } from './usePostSearch';

const screen = screenNames.KNOWLEDGE_CENTER;

export function useKnowledgeCenter() {
  const navigator = useNavigator();
  const text = useText();
  const params = useRouteParams<'KnowledgeCenter'>();
  const [selectedTag, setSelectedTag] = useState(params.selectedTag ?? '');
  // The language of the posts, which is independent of the app's language.
  const [languageCode, setLanguageCode] = useState<LanguageCode>('en');
  /** From the last successful load, so that the tags stay visible while the sections load or fail. */
  const [tags, setTags] = useState<KnowledgeCenterTag[]>([]);

  const query = { languageCode, tags: selectedTag };
  const events = searchEvents(useStoreOfEvents(), languageCode);
  const search = usePostSearch(query, events.answered);
  const sections = useRequest({
    query,
    load: (asked, signal) => daily('GET', asked, undefined, signal),
    onLoaded: ({ data }) => setTags(data.meta?.tags ?? []),
    onFailure: () => errorToast(),
  });

  function handleLoad() {
    search.cancelRequest();
    sections.retry();
  }

  useOnReturn(() => {
    logAttributionEvent(attributionEvents.KNOWLEDGE_CENTER_VIEWED);
    trackScreenLoad(screen);
    search.cancelRequest();
    // Reloads in the background and keeps the scroll position.
    sections.reload();
  });

  function openFeeds({ heading, sectionKey }: KnowledgeCenterSection, searchText?: string) {
    const section = { heading: heading ?? '', sectionKey: sectionKey ?? '', languageCode };
    navigator.navigate(
      'KnowledgeCenterFeeds',
      searchText === undefined ? section : { ...section, searchText },
    );
  }

  return {
    sections: sections.state,
    tags,
    selectedTag,
    languageCode,
    search,
    handleLoad,

    handleChangeTag(key: string) {
      search.cancelRequest();
      setSelectedTag(key === selectedTag ? '' : key);
    },

    updateLanguage(chosen: LanguageCode) {
      if (chosen === languageCode) return;
      const button = buttonNames.KNOWLEDGE_CENTER_LANGUAGE_SELECTED;
      logButtonClick({ button, screen, selectLanguage: languageCode });
      search.stopSearching();
      setLanguageCode(chosen);
    },

    /** Focusing the empty field searches for everything at once. */
    beginSearch() {
      if (search.searchText !== '') return;
      events.begun();
      search.handleChangeSearch('', 0);
    },

    seeAll(section: KnowledgeCenterSection) {
      const { sectionName, heading } = section;
      logButtonClick({
        button: buttonNames.SEE_ALL_SECTION,
        screen,
        section: sectionName,
        heading,
        languageCode,
      });
      openFeeds(section);
    },

    openFoundSection: (section: KnowledgeCenterSection) => openFeeds(section, search.searchText),

    openFoundPost(section: KnowledgeCenterSection, post: KnowledgeCenterPost) {
      if (!isVideo(post) && !post.deeplink) return;
      events.postOpened(search.searchText, section, post);
      openPost(navigator, post, { heading: text('KNOWLEDGE_CENTER') });
    },
  };
}
