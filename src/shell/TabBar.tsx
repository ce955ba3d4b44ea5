import {
  CommonActions,
  type NavigationHelpers,
  type ParamListBase,
  type TabNavigationState,
} from '@react-navigation/native';
import { type ComponentType, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { countBadge } from '@/core/helpers/countBadge';
import type { TabName } from '@/core/navigation/returnToTab';
import { logEvent } from '@/core/services/engagementTracking';
import { weLogEvent } from '@/core/services/marketingTracking';
import { useMain } from '@/core/state/hooks';
import type { RootState } from '@/core/state/store';
import type { MainState } from '@/core/state/types';
import type { TextKey } from '@/core/texts';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';

const ICON_SIZE = 36;

type Icon = ComponentType<{ width: number; height: number }>;

export interface TabEntry {
  name: TabName;
  label: TextKey;
  icon: Icon;
  activeIcon: Icon;
  event: string;
  page?: string;
}

interface Props {
  state: TabNavigationState<ParamListBase>;
  navigation: NavigationHelpers<ParamListBase>;
  tabs: TabEntry[];
}

/** The bar with the home tabs. */
export function TabBar({ state, navigation, tabs }: Props) {
  const store = useStore<RootState>();
  const open = state.routes[state.index]?.name;

  function logPress({ event, page }: TabEntry) {
    // Read from the store here: with a selector, the tabs would render again whenever the profile loads.
    const { profile } = store.getState().main;
    if (!profile) return;
    const shop = { ...(page && { page }), Store_Id: profile.code, Store_Name: profile.displayName };
    logEvent(event, shop);
    weLogEvent({ BUTTON: event, ...shop });
  }

  function press(tab: TabEntry) {
    logPress(tab);
    // Read here, too: otherwise the tabs that stay as they are would render again.
    const { key, index, routes } = navigation.getState();
    const place = routes.findIndex(({ name }) => name === tab.name);
    if (place === index) return;
    navigation.dispatch({ ...CommonActions.navigate(tab.name, routes[place]?.params), target: key });
  }

  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map((tab) => (
        <TabButton key={tab.name} tab={tab} isOpen={tab.name === open} onPress={press} />
      ))}
    </View>
  );
}

interface TabButtonProps {
  tab: TabEntry;
  isOpen: boolean;
  onPress: (tab: TabEntry) => void;
}

const TabButton = memo(function TabButton({ tab, isOpen, onPress }: TabButtonProps) {
  const text = useText();
  const count = useMain((main) => (tab.name === 'OrderList' ? openOrders(main) : null));
  const label = text(tab.label);
  const Drawing = isOpen ? tab.activeIcon : tab.icon;
  return (
    <Touchable
      isActivateStore
      role="tab"
      aria-selected={isOpen}
      aria-label={count ? `${label}, ${count}` : label}
      style={styles.tab}
      onPress={() => onPress(tab)}
    >
      <View>
        <Drawing width={ICON_SIZE} height={ICON_SIZE} />
        {count && (
          <View style={styles.badge}>
            <AppText size={count === '99+' ? 'XXXS' : 'XS'} weight="BOLD" color="WHITE">
              {count}
            </AppText>
          </View>
        )}
      </View>
      <AppText size="SM" color="BLUE" weight={isOpen ? 'BLACK' : 'BOLD'} numberOfLines={1}>
        {label}
      </AppText>
    </Touchable>
  );
});

const openOrders = ({ orderCountStats }: MainState) =>
  countBadge((orderCountStats?.newOrders ?? 0) + (orderCountStats?.inProgress ?? 0));

const styles = StyleSheet.create({
  bar: {
    height: 70,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.BLUE_LIGHT_80,
    elevation: 8,
  },
  // Leaves space for the icon and a line of text in any Indian script.
  tab: { flex: 1, alignItems: 'center', paddingTop: 7, paddingHorizontal: 5 },
  badge: {
    position: 'absolute',
    top: -4,
    right: -8,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.RED,
    zIndex: 1,
  },
});
