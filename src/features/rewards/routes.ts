import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';
import { NotBuiltScreen } from '@/ui/NotBuiltScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    RetailersReward: undefined;
    PointHistory: undefined;
    GetPoints: undefined;
    Rewards: undefined;
  }
}

/** The coins, how they are earned and what they buy. */
export const rewardRoutes = {
  RetailersReward: { screen: NotBuiltScreen },
  PointHistory: { screen: lazyScreen(() => import('./history/PointHistoryScreen'), 'PointHistoryScreen') },
  GetPoints: { screen: NotBuiltScreen },
  Rewards: { screen: NotBuiltScreen },
} satisfies RouteTable;
