import { StyleSheet } from 'react-native';
import { AppText } from './AppText';
import { ChevronRightIcon } from './drawings/ChevronRightIcon';
import { Touchable } from './Touchable';
import { COLORS, SPACERS } from './theme';
import { useText } from './useText';

/** Opens the page with all entries of a section. */
export function SeeAllButton({ onPress }: { onPress: () => void }) {
  const text = useText();
  return (
    <Touchable style={styles.bar} onPress={onPress}>
      <AppText size="MD" weight="BLACK" color="BLUE">
        {text('SEE_ALL')}
      </AppText>
      <ChevronRightIcon width={24} height={24} stroke={COLORS.BLUE} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[1],
    minHeight: 48,
    marginHorizontal: SPACERS[4],
    borderRadius: 8,
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
});
