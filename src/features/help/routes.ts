import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';
import { NotBuiltScreen } from '@/ui/NotBuiltScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    KnowledgeCenter: { kcSectionKey?: string; selectedTag?: string } | undefined;
    KnowledgeCenterFeeds:
      | { sectionKey?: string; heading?: string; languageCode?: string; searchText?: string }
      | undefined;
    Feed: { feedId?: string } | undefined;
    YoutubeHelp: { videoId?: string; heading?: string; dailyPost?: unknown } | undefined;
    VerificationCall: { verificationCallViaDeeplink?: string } | undefined;
    PrivacyPolicy: undefined;
    TermsConditions: undefined;
    AboutKirovo: undefined;
    TermsConditions3PL: undefined;
  }
}

/** The knowledge centre, help videos, the verification call and the legal pages. */
export const helpRoutes = {
  KnowledgeCenter: {
    screen: NotBuiltScreen,
    link: 'knowledge-center',
    initialParams: { kcSectionKey: '', selectedTag: '' },
  },
  KnowledgeCenterFeeds: {
    screen: NotBuiltScreen,
    link: 'knowledge-center-feeds',
    initialParams: { sectionKey: '', heading: 'Knowledge Center', languageCode: 'en', searchText: '' },
  },
  Feed: { screen: NotBuiltScreen, link: { path: 'daily/:feedId', only: 'signed in' }, isOpen: true },
  YoutubeHelp: {
    screen: NotBuiltScreen,
    link: 'youtube-video',
    initialParams: { heading: 'Help' },
    isOpen: true,
  },
  VerificationCall: {
    screen: lazyScreen(() => import('./VerificationCallScreen'), 'VerificationCallScreen'),
    link: 'get-verification-call',
  },
  PrivacyPolicy: { screen: NotBuiltScreen, link: 'privacy-policy', isOpen: true, animation: 'none' },
  TermsConditions: { screen: NotBuiltScreen, link: 'tnc', isOpen: true, animation: 'none' },
  AboutKirovo: { screen: NotBuiltScreen, link: 'about us', isOpen: true, animation: 'none' },
  TermsConditions3PL: { screen: NotBuiltScreen, isOpen: true, animation: 'none' },
} satisfies RouteTable;
