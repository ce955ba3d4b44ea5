import type { KnowledgeCenterPost } from '@/core/api/types/knowledge';
import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    KnowledgeCenter: { kcSectionKey?: string; selectedTag?: string } | undefined;
    KnowledgeCenterFeeds:
      | { sectionKey?: string; heading?: string; languageCode?: string; searchText?: string }
      | undefined;
    Feed: { feedId?: string } | undefined;
    YoutubeHelp:
      | {
          videoId?: string | null;
          heading?: string;
          dailyPost?: KnowledgeCenterPost | null;
          /** Opened from a story, where no support chat is offered. */
          isStory?: boolean;
          /** The section and tag of the knowledge centre to return to. */
          kcSectionKey?: string;
          selectedTag?: string;
        }
      | undefined;
    VerificationCall: { verificationCallViaDeeplink?: string } | undefined;
    PrivacyPolicy: undefined;
    TermsConditions: undefined;
    AboutKirovo: undefined;
    TermsConditions3PL: undefined;
  }
}

const legalPage = {
  screen: lazyScreen(() => import('./legal/LegalWebPageScreen'), 'LegalWebPageScreen'),
  isOpen: true,
  animation: 'none',
} as const;

/** The knowledge centre, help videos, the verification call and the legal pages. */
export const helpRoutes = {
  KnowledgeCenter: {
    screen: lazyScreen(() => import('./centre/KnowledgeCenterScreen'), 'KnowledgeCenterScreen'),
    link: 'knowledge-center',
    initialParams: { kcSectionKey: '', selectedTag: '' },
  },
  KnowledgeCenterFeeds: {
    screen: lazyScreen(() => import('./feeds/KnowledgeCenterFeedsScreen'), 'KnowledgeCenterFeedsScreen'),
    link: 'knowledge-center-feeds',
    initialParams: { sectionKey: '', heading: 'Knowledge Center', languageCode: 'en', searchText: '' },
  },
  Feed: {
    screen: lazyScreen(() => import('./feed/FeedScreen'), 'FeedScreen'),
    link: { path: 'daily/:feedId?', only: 'signed in' },
    isOpen: true,
  },
  YoutubeHelp: {
    screen: lazyScreen(() => import('./player/YoutubeHelpScreen'), 'YoutubeHelpScreen'),
    link: 'youtube-video',
    initialParams: { heading: 'Help' },
    isOpen: true,
  },
  VerificationCall: {
    screen: lazyScreen(() => import('./VerificationCallScreen'), 'VerificationCallScreen'),
    link: 'get-verification-call',
  },
  PrivacyPolicy: { ...legalPage, link: 'privacy-policy' },
  TermsConditions: { ...legalPage, link: 'tnc' },
  AboutKirovo: { ...legalPage, link: 'about us' },
  TermsConditions3PL: legalPage,
} satisfies RouteTable;
