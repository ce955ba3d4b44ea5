/*
 * Extends the common styles for form pages and sizes the paired inputs by the window. The table is
 * rebuilt on each render, so its entries shouldn't serve as stable dependencies of effects or
 * memos.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { COLORS, SPACERS } from '../theme';
import { commonStyles } from './commonStyles';

/** The styles of a form with white boxes on a grey page, such as the delivery settings and the bank details. */
export function useDeliverySettingsStyles() {
  // Rotating the phone renders the form again with new widths.
  const { width } = useWindowDimensions();
  // Entries declared after the spread replace the common ones completely: the two buttons become
  // green and lose their vertical padding. `deliveryInputView` is half the window minus 40, so 160
  // in a window 400 wide, and two of them side by side leave 80 for the gaps. `rotate90` turns
  // counter-clockwise.
  return StyleSheet.create({
    ...commonStyles,
    container: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER },
    boxContainer: { paddingVertical: SPACERS[4], marginBottom: SPACERS[2], backgroundColor: COLORS.WHITE },
    submitButton: { backgroundColor: COLORS.GREEN, borderRadius: 8 },
    disabledButton: { backgroundColor: COLORS.GREEN_LIGHT, borderRadius: 8 },
    deliveryInputView: { width: width / 2 - 40 },
    dropdown: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 48,
      paddingHorizontal: SPACERS[3],
      borderWidth: 1,
      borderRadius: 8,
      borderColor: COLORS.GREY_LIGHT,
    },
    rotate90: { transform: [{ rotate: '-90deg' }] },
    imageBox: { width: 150, height: 150 },
    stepCountCircle: {
      width: 24,
      height: 24,
      borderRadius: 12,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: COLORS.BLUE,
    },
    disabledText: { color: COLORS.BLACK_LIGHTER, borderColor: COLORS.GREY_LIGHT },
    bgWhite: commonStyles.backgroundColorWhite,
    border: commonStyles.border1,
    borderTop: commonStyles.borderTop1,
    paddingHorizontal2: commonStyles.paddingH2,
    paddingHorizontal4: commonStyles.paddingH4,
    paddingVertical2: commonStyles.paddingV2,
    paddingVertical3: commonStyles.paddingV3,
  });
}
