import type { KnowledgeCenterPost, KnowledgeCenterSection } from '@/core/api/types/knowledge';
import { logEvent as logAttributionEvent } from '@/core/services/attributionTracking';
import { logEvent } from '@/core/services/engagementTracking';
import { attributionEvents, engagementEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { isVideo } from '../posts/postActions';

const PAGE = screenNames.KNOWLEDGE_CENTER;

/** The tracking events of the knowledge centre's search. */
export function searchEvents(store: TrackingRecord, Language: string) {
  function pressed(name: string, details: TrackingRecord = {}) {
    const fields = { ...store, 'Screen Name': PAGE, ...details };
    logEvent(name, fields);
    weLogEvent({ BUTTON: name, Page: PAGE, ...fields });
  }

  return {
    begun: () => pressed(engagementEvents.KNOWLEDGE_CENTER_SEARCH_BAR),

    answered(searchText: string) {
      const fields = { ...store, Keyword_Searched: searchText, Language, Page_name: PAGE };
      logEvent(engagementEvents.KNOWLEDGE_CENTER_SEARCH_TYPED, fields);
      weLogEvent({ BUTTON: engagementEvents.KNOWLEDGE_CENTER_SEARCH_TYPED, ...fields });
    },

    postOpened(searchText: string, section: KnowledgeCenterSection, post: KnowledgeCenterPost) {
      const target = isVideo(post) ? { Video_Clicked: post.url } : { Image_clicked: post.deeplink };
      const details = { Keyword_Searched: searchText, ...target, Section: section.sectionName, Language };
      pressed(engagementEvents.KNOWLEDGE_CENTER_SEARCH_VIDEO_CLICKED, details);
      logAttributionEvent(attributionEvents.KNOWLEDGE_CENTER_SEARCH_VIDEO_CLICKED, details);
    },
  };
}
