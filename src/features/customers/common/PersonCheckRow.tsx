import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { InitialsBadge } from '@/ui/InitialsBadge';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';

interface Props {
  letters: string;
  name: string;
  phoneNumber: string;
  isChecked: boolean;
  mark: ReactNode;
  onPress: () => void;
}

/** One person in a list of contacts, with a checkbox. */
export function PersonCheckRow({ letters, name, phoneNumber, isChecked, mark, onPress }: Props) {
  return (
    <Touchable role="checkbox" aria-checked={isChecked} style={styles.row} onPress={onPress}>
      <InitialsBadge letters={letters} />
      <View style={styles.words}>
        <AppText weight="BOLD" numberOfLines={1}>
          {name}
        </AppText>
        <AppText size="MD" color="BLACK_LIGHTER">
          {phoneNumber}
        </AppText>
      </View>
      <View style={styles.mark}>{mark}</View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // All rows have the same height, whatever the name's script, so that a long list scrolls without new layouts.
  row: {
    height: 68,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[3],
    paddingHorizontal: SPACERS[4],
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHTER,
  },
  words: { flex: 1 },
  mark: { width: 24, alignItems: 'center' },
});
