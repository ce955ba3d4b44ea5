import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { coveredPage } from '@/platform/coveredPage';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { COLORS, type ColorName, SPACERS } from '../theme';
import { sideSwipe } from './sideSwipe';

interface Props<Tab> {
  tabs: readonly Tab[];
  selected: Tab;
  /** Called when a press or a swipe selects another tab. */
  onSelect: (tab: Tab) => void;
  /** Usually a `TabLabel`. */
  renderLabel: (tab: Tab, isSelected: boolean) => ReactNode;
  /** The colour of the line under the selected tab. */
  color?: ColorName;
  /** One page for all tabs, or a function that renders a page per tab. Pages of other tabs stay mounted. */
  children: ReactNode | ((tab: Tab) => ReactNode);
  onPageLayout?: ViewProps['onLayout'];
}

/** A tab bar with the selected tab's page below it. The retailer can also swipe between the tabs. */
export function TopTabs<Tab extends { key: string }>({
  tabs,
  selected,
  onSelect,
  renderLabel,
  color = 'BLUE',
  children,
  onPageLayout,
}: Props<Tab>) {
  const isSelected = (tab: Tab) => tab.key === selected.key;
  const swiping = sideSwipe((step) => {
    const tab = tabs[tabs.findIndex(isSelected) + step];
    if (tab) onSelect(tab);
  });

  return (
    <>
      <View role="tablist" style={styles.bar}>
        {tabs.map((tab) => (
          <Touchable
            key={tab.key}
            role="tab"
            aria-selected={isSelected(tab)}
            style={[styles.tab, isSelected(tab) && { borderColor: COLORS[color] }]}
            onPress={() => isSelected(tab) || onSelect(tab)}
          >
            {renderLabel(tab, isSelected(tab))}
          </Touchable>
        ))}
      </View>
      <View testID="tab page" style={styles.page} onLayout={onPageLayout} {...swiping}>
        {typeof children === 'function'
          ? tabs.map((tab) => (
              // A hidden page keeps its size, so that its list keeps the scroll position.
              <View
                key={tab.key}
                aria-hidden={!isSelected(tab)}
                style={[StyleSheet.absoluteFill, !isSelected(tab) && [styles.hidden, coveredPage.style]]}
              >
                {children(tab)}
              </View>
            ))
          : children}
      </View>
    </>
  );
}

interface TabLabelProps {
  title: string;
  isSelected: boolean;
  /** All labels are bold, and only the colour marks the selected tab. */
  isAlwaysBold?: boolean;
  badge?: string | null;
}

export function TabLabel({ title, isSelected, isAlwaysBold = false, badge }: TabLabelProps) {
  return (
    <>
      <AppText
        size="MD"
        weight={isSelected || isAlwaysBold ? 'BOLD' : 'NORMAL'}
        color={isSelected ? 'BLUE' : 'BLACK'}
        align="center"
      >
        {title}
      </AppText>
      {!!badge && (
        <View style={[styles.badge, isSelected && styles.selectedBadge]}>
          <AppText size="SM" weight="BOLD" color="WHITE" align="center">
            {badge}
          </AppText>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: COLORS.WHITE },
  tab: {
    flex: 1,
    minHeight: 48,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'stretch',
    justifyContent: 'center',
    gap: SPACERS[1],
    padding: SPACERS[1],
    borderRadius: 0,
    borderBottomWidth: 3,
    borderColor: COLORS.GREY_LIGHT,
  },
  badge: {
    height: 24,
    minWidth: 24,
    justifyContent: 'center',
    paddingHorizontal: SPACERS[1],
    borderRadius: 12,
    backgroundColor: COLORS.GREY_DARK,
  },
  selectedBadge: { backgroundColor: COLORS.BLUE },
  page: { flex: 1 },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
