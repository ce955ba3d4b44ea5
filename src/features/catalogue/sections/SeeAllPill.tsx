import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** Opens the list of all products of a sub-category. */
export function SeeAllPill({ displayName, onPress }: { displayName: string; onPress: () => void }) {
  const text = useText();
  return (
    <Touchable aria-label={`${text('SEE_ALL_LCASE')}: ${displayName}`} style={styles.pill} onPress={onPress}>
      <AppText size="MD" weight="BLACK" color="BLUE">
        {text('SEE_ALL_LCASE')}
      </AppText>
      <ChevronRightIcon width={16} height={16} color={COLORS.BLUE} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[1],
    minHeight: 36,
    paddingHorizontal: SPACERS[2],
    borderRadius: 8,
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
});
