import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigationProp,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { Activity, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabPage, TabPages } from '@/platform/tabPages';
import { TabBar, type TabEntry } from './TabBar';

type State<Params extends ParamListBase> = TabNavigationState<Params>;
type Options<Params extends ParamListBase> = TabRouterOptions &
  DefaultNavigatorOptions<Params, undefined, State<Params>, object, EventMapBase, NavigationProp<Params>>;

interface Props {
  tabs: TabEntry[];
  /** The names of tabs whose page is drawn before it is opened, so that it appears at once. */
  drawnAhead: string[];
}

/**
 * Shows one of several tabs, with their bar below. It does less than the navigators one can install: those draw more than
 * a hundred views again at each press of a tab.
 */
function TabNavigator({ tabs, drawnAhead, ...options }: Props & Options<ParamListBase>) {
  const { state, navigation, descriptors, render } = useNavigationBuilder<
    State<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    object,
    EventMapBase
  >(TabRouter, options);
  const shown = state.routes[state.index]?.name ?? '';
  const [opened, setOpened] = useState([shown]);
  if (!opened.includes(shown)) setOpened([...opened, shown]);

  return render(
    <View style={styles.tabs}>
      <TabPages style={styles.pages}>
        {state.routes.map(({ key, name }) => {
          const isOpened = opened.includes(name);
          if (!isOpened && !drawnAhead.includes(name)) return null;
          const isInFront = name === shown;
          return (
            <TabPage
              key={key}
              isInFront={isInFront}
              style={[StyleSheet.absoluteFill, !isInFront && styles.behind]}
            >
              {/* Until a page is opened it does nothing: its requests, timers and events begin then. Its first effects see
              the values with which it was drawn, which may be hours old. */}
              <Activity mode={isOpened ? 'visible' : 'hidden'}>{descriptors[key]?.render()}</Activity>
            </TabPage>
          );
        })}
      </TabPages>
      <TabBar state={state} navigation={navigation} tabs={tabs} />
    </View>,
  );
}

interface Bag<Params extends ParamListBase> {
  ParamList: Params;
  NavigatorID: undefined;
  State: State<Params>;
  ScreenOptions: object;
  EventMap: EventMapBase;
  NavigationList: { [Name in keyof Params]: NavigationProp<Params, Name> };
  Navigator: typeof TabNavigator;
}

export const createTabNavigator = <Params extends ParamListBase>(): TypedNavigator<Bag<Params>> =>
  createNavigatorFactory(TabNavigator)();

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  pages: { flex: 1, overflow: 'hidden' },
  behind: { zIndex: -1, pointerEvents: 'none' },
});
