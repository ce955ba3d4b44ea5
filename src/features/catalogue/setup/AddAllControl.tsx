import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { ClockIcon } from '@/ui/drawings/ClockIcon';
import { PlusIcon } from '@/ui/drawings/PlusIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  /** The server's status of the last request, or empty if there was none. */
  status: string;
  onAddAll: () => void;
  onSeeAll: () => void;
}

export function AddAllControl({ status, onAddAll, onSeeAll }: Props) {
  const text = useText();
  switch (status) {
    case '':
    case 'FAILED':
      return (
        <Button
          color="BLUE"
          Icon={PlusIcon}
          label={text('ADD_ALL_PRODUCTS').toUpperCase()}
          textStyles={{ size: 'SM', weight: 'BLACK' }}
          style={styles.box}
          onPress={onAddAll}
        />
      );
    case 'PENDING':
      return (
        <View aria-live="polite" style={[styles.box, styles.pending]}>
          <ClockIcon width={16} height={16} color={COLORS.BLUE} />
          <AppText size="SM" color="BLACK_LIGHTER" style={styles.label}>
            {`${text('ADDING_PRODUCTS')}...`}
          </AppText>
        </View>
      );
    case 'COMPLETED':
      return (
        <Touchable style={[styles.box, styles.completed]} onPress={onSeeAll}>
          <AppText size="SM" weight="BLACK" color="BLUE" style={styles.label}>
            {text('PRODUCTS_ADDED').toUpperCase()}
          </AppText>
          <ChevronRightIcon width={16} height={16} color={COLORS.BLUE} />
        </Touchable>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[2],
    minHeight: 44,
    paddingHorizontal: SPACERS[3],
    borderRadius: 8,
  },
  pending: { backgroundColor: COLORS.GREY_LIGHTER },
  completed: { borderWidth: 1, borderColor: COLORS.BLUE },
  label: { flexShrink: 1 },
});
