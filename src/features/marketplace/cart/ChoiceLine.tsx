import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { RadioMarkIcon } from '@/ui/drawings/RadioMarkIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';

interface Props {
  label: string;
  note?: string;
  amount?: string;
  isSelected: boolean;
  /** The only option, so pressing it does nothing. */
  isFixed?: boolean;
  onPress: () => void;
}

/** A radio option. Pressing the selected option calls `onPress` again. */
export function ChoiceLine({ label, note, amount, isSelected, isFixed = false, onPress }: Props) {
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      disabled={isFixed}
      style={styles.line}
      onPress={onPress}
    >
      <RadioMarkIcon selected={isSelected} color={isFixed ? COLORS.GRAY : COLORS.BLUE} />
      <View style={styles.words}>
        <AppText size="MD" weight="BOLD">
          {label}
        </AppText>
        {note !== undefined && (
          <AppText size="SM" color="BLACK_LIGHTER">
            {note}
          </AppText>
        )}
      </View>
      {amount !== undefined && (
        <AppText size="MD" weight="BOLD">
          {amount}
        </AppText>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    minHeight: 44,
    paddingVertical: SPACERS[1],
  },
  words: { flex: 1 },
});
