import { StyleSheet, View } from 'react-native';
import type { TimelineStep } from '@/core/api/types/marketplace';
import { formatDateToTodayTomorrow } from '@/core/helpers/formatDateToTodayTomorrow';
import { useToday } from '@/core/hooks/useToday';
import { AppText } from '@/ui/AppText';
import { ClockIcon } from '@/ui/drawings/ClockIcon';
import { CloseIcon } from '@/ui/drawings/CloseIcon';
import { TickIcon } from '@/ui/drawings/TickIcon';
import { COLORS, SPACERS } from '@/ui/theme';
import { Block } from '../cart/Block';
import { IconDisc } from '../drawings/IconDisc';

const LOOKS = {
  DONE: { Icon: TickIcon, color: 'GREEN', ink: 'GREEN_DARK_1' },
  REJECT: { Icon: CloseIcon, color: 'RED', ink: 'RED' },
  ACTIVE: { Icon: ClockIcon, color: 'BLACK_LIGHTER', ink: 'BLACK_LIGHTER' },
} as const;

export function OrderStatusTimeline({ orderHistory }: { orderHistory: TimelineStep[] }) {
  const styles = useOrderStatusTimelineStyles();
  const today = useToday();
  if (orderHistory.length === 0) return null;

  return (
    <Block>
      <View role="list">
        {orderHistory.map(({ status, displayText, modifiedAt }, position) => {
          const marker = status === 'REJECT' || status === 'ACTIVE' ? LOOKS[status] : LOOKS.DONE;
          const { color, ink } = status === 'DONE' || status === 'REJECT' ? marker : LOOKS.ACTIVE;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a step has no id, and those still to come have no time
            <View key={position} role="listitem">
              <View style={styles.step}>
                <IconDisc Icon={marker.Icon} color={marker.color} size={24} isHollow={status === 'ACTIVE'} />
                <AppText size="MD" weight="BOLD" color={ink} style={styles.words}>
                  {displayText}
                </AppText>
                <AppText size="SM" color="BLACK_LIGHTER">
                  {formatDateToTodayTomorrow(modifiedAt ?? '', today) || '--'}
                </AppText>
              </View>
              {position < orderHistory.length - 1 && (
                <View style={[styles.connector, { backgroundColor: COLORS[color] }]} />
              )}
            </View>
          );
        })}
      </View>
    </Block>
  );
}

const looks = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  words: { flex: 1 },
  connector: { width: 2, height: 24, marginLeft: 11 },
});
const useOrderStatusTimelineStyles = () => looks;
