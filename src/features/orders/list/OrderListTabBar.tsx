import { View } from 'react-native';
import { countBadge } from '@/core/helpers/countBadge';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { useText } from '@/ui/useText';
import { type OrderListTab, orderListTabs } from './orderListTabs';
import { useOrderListStyles } from './useOrderListStyles';

interface Props {
  selected: OrderListTab;
  onSelect: (tab: OrderListTab) => void;
}

/** New, in progress, closed: each with the number of its orders. */
export function OrderListTabBar({ selected, onSelect }: Props) {
  const styles = useOrderListStyles();
  const text = useText();
  const counts = useMain((main) => main.orderCountStats);
  return (
    <View role="tablist" style={styles.tabs}>
      {orderListTabs.map((tab) => {
        const isSelected = tab.key === selected.key;
        const badge = countBadge(counts?.[tab.count] ?? 0);
        return (
          <Touchable
            key={tab.key}
            role="tab"
            aria-selected={isSelected}
            style={[styles.tab, isSelected && styles.selectedTab]}
            onPress={() => onSelect(tab)}
          >
            <AppText
              size="MD"
              weight={isSelected ? 'BOLD' : 'NORMAL'}
              color={isSelected ? 'BLUE' : 'BLACK'}
              align="center"
            >
              {text(tab.title)}
            </AppText>
            {badge && (
              <View style={[styles.countBadge, isSelected && styles.selectedCountBadge]}>
                <AppText size="SM" weight="BOLD" color="WHITE" align="center">
                  {badge}
                </AppText>
              </View>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}
