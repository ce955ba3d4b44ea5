import { StyleSheet } from 'react-native';
import { commonStyles } from '../styles/commonStyles';
import { COLORS, SPACERS } from '../theme';

const styles = StyleSheet.create({
  ...commonStyles,

  /** The button that floats over a page. */
  helpCall: {
    position: 'absolute',
    right: SPACERS[4],
    bottom: SPACERS[12],
    zIndex: 150,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
    borderRadius: 20,
    backgroundColor: COLORS.BLUE,
  },
  /** Above a bar at the bottom of the page. */
  shiftHelpIconUpward: { bottom: SPACERS[16] },
});

/** The styles of the help buttons. */
export const helpCallStyles = () => styles;
