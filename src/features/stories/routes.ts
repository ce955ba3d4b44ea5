import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Stories: { storyId?: number } | undefined;
  }
}

export const storyRoutes = {
  Stories: {
    screen: lazyScreen(() => import('./StoriesScreen'), 'StoriesScreen'),
    link: { path: 'stories/:storyId?', parse: { storyId: Number } },
  },
} satisfies RouteTable;
