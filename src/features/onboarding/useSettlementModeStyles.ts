import { StyleSheet } from 'react-native';
import { commonStyles } from '@/ui/styles/commonStyles';
import { COLORS, SPACERS } from '@/ui/theme';

const styles = StyleSheet.create({
  ...commonStyles,
  /** The badge with the review status, in the corner of its card. */
  activeStatus: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: SPACERS[2],
    borderTopLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: COLORS.GREEN,
  },
  button: {
    height: 48,
    justifyContent: 'center',
    marginBottom: SPACERS[1],
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.GREEN,
    backgroundColor: COLORS.WHITE,
  },
  marginBottom3: { marginBottom: SPACERS[3] },
});

/** The looks of the ways in which a shop gets its money. */
export const useSettlementModeStyles = () => styles;
