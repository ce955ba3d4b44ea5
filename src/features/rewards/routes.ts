import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    RetailersReward: undefined;
    PointHistory: undefined;
    GetPoints: undefined;
    Rewards: undefined;
  }
}

/** The routes for coins: the main page, their history, tasks and rewards. */
export const rewardRoutes = {
  RetailersReward: {
    screen: lazyScreen(() => import('./hub/RetailersRewardScreen'), 'RetailersRewardScreen'),
  },
  PointHistory: { screen: lazyScreen(() => import('./history/PointHistoryScreen'), 'PointHistoryScreen') },
  GetPoints: { screen: lazyScreen(() => import('./lists/GetPointsScreen'), 'GetPointsScreen') },
  Rewards: { screen: lazyScreen(() => import('./lists/RewardsScreen'), 'RewardsScreen') },
} satisfies RouteTable;
