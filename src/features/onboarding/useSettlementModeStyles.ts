import { StyleSheet } from 'react-native';
import { commonStyles } from '@/ui/styles/commonStyles';
import { COLORS, SPACERS } from '@/ui/theme';

const styles = StyleSheet.create({
  ...commonStyles,
  /** Badge with the review status, in the corner of a tile. */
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

/** Styles of the tiles for UPI and the bank account. */
export const useSettlementModeStyles = () => styles;
