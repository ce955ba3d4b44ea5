/*
 * Computes the styles of a category grid from the current window width, so that the pictures stay
 * round.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { COLORS, SPACERS } from '../theme';
import { commonStyles } from './commonStyles';

/** A grid of round category pictures with four columns. */
export function useCategoryGridStyles() {
  // Read through the hook, so the sizes follow a rotation.
  const { width } = useWindowDimensions();
  // A column takes 21% plus 2% on both sides, 25% in all. In a window 400 wide the picture is 84
  // high with a radius of 42, which is a circle if the grid spans the window.
  return StyleSheet.create({
    modalContainer: { flex: 1, backgroundColor: COLORS.WHITE },
    viewContainer: { flexDirection: 'row', flexWrap: 'wrap' },
    categoryView: { width: '21%', marginHorizontal: '2%' },
    imageView: {
      width: '100%',
      height: 0.21 * width,
      borderRadius: 0.105 * width,
      marginBottom: SPACERS[2],
      backgroundColor: COLORS.GREY_LIGHTER,
    },
    padding4: commonStyles.padding4,
    flex1: commonStyles.flex1,
  });
}
