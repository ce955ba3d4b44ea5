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

/** Somebody in a list to choose from. */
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
  // One height for all, with or without a name and in any script: a long list need not be laid out anew.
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
