import type { RouteTable } from '@/core/navigation/routes';
import { NotBuiltScreen } from '@/ui/NotBuiltScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Stories: { storyId?: number } | undefined;
  }
}

/** The viewer of the stories. */
export const storyRoutes = {
  Stories: { screen: NotBuiltScreen, link: { path: 'stories/:storyId?', parse: { storyId: Number } } },
} satisfies RouteTable;
