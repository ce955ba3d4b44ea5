import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/AppText';
import { ClockIcon } from '@/ui/drawings/ClockIcon';
import { Spinner } from '@/ui/Spinner';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  /** The library's id of the recommended product. */
  id: number;
  rejected?: boolean;
  /** Which recommendation is being answered: its id, "all", or empty. */
  isSubmitting?: string;
  onPress: () => void;
}

/** The button that postpones a recommendation for two weeks. */
export function RemindMeLater({ id, rejected = false, isSubmitting = '', onPress }: Props) {
  const text = useText();
  return (
    <Touchable disabled={rejected || isSubmitting !== ''} style={styles.line} onPress={onPress}>
      {isSubmitting === String(id) ? (
        <Spinner size={16} color="BLACK_LIGHTER" />
      ) : (
        <ClockIcon width={16} height={16} color={COLORS.BLACK_LIGHTER} />
      )}
      <AppText size="SM" weight={rejected ? 'NORMAL' : 'BLACK'} color="BLACK_LIGHTER" style={styles.words}>
        {rejected ? text('REMIND_IN_TWO_WEEKS') : text('REMIND_ME_LATER').toUpperCase()}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[2],
    minHeight: 44,
    borderRadius: 8,
  },
  words: { flexShrink: 1 },
});
