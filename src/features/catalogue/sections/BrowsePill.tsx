import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { BrowseIcon } from '../drawings/BrowseIcon';

/** Empty space at the end of a list, so that the pill doesn't cover the last row. */
export const ROOM_FOR_PILL = 80;

interface Props {
  label: string;
  place: 'centre' | 'corner';
  onPress: () => void;
}

/** A button that floats over the bottom of a list and opens its sub-categories. */
export function BrowsePill({ label, place, onPress }: Props) {
  return (
    <Touchable underlayColor={COLORS.BLUE_DARK} style={[styles.pill, styles[place]]} onPress={onPress}>
      <BrowseIcon />
      <AppText weight="BOLD" color="WHITE">
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[1],
    padding: SPACERS[2],
    paddingRight: SPACERS[4],
    borderRadius: 20,
    backgroundColor: COLORS.BLUE,
  },
  centre: { alignSelf: 'center', bottom: SPACERS[8] },
  corner: { left: SPACERS[4], bottom: SPACERS[4] },
});
