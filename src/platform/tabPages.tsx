import type { ViewProps } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';

const [BEHIND, IN_FRONT] = [0, 2] as const;

/** The space for the pages of some tabs. */
export const TabPages = (space: ViewProps) => <ScreenContainer {...space} />;

/** The page of a tab. Android takes those that aren't in front out of the window, which saves it work. */
export function TabPage({ isInFront, ...page }: ViewProps & { isInFront: boolean }) {
  return <Screen activityState={isInFront ? IN_FRONT : BEHIND} {...page} />;
}
