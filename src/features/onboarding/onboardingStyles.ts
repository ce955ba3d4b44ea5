import { Dimensions, StyleSheet } from 'react-native';
import { faceStyle } from '@/ui/faceStyle';
import { commonStyles } from '@/ui/styles/commonStyles';
import { COLORS, SPACERS } from '@/ui/theme';

const square = (side: number) => ({ width: side, height: side });
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const counter = { ...centred, ...square(30), borderRadius: 15 };

const makeStyles = (windowWidth: number) =>
  StyleSheet.create({
    ...commonStyles,

    container: { flex: 1, backgroundColor: COLORS.WHITE },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: SPACERS[2],
      height: 64,
      paddingHorizontal: SPACERS[4],
      backgroundColor: COLORS.BLUE,
    },
    block: { gap: SPACERS[2], padding: SPACERS[4] },
    banner: { width: '100%', height: 200 },

    // A text field and its button in one frame
    fieldRow: {
      flexDirection: 'row',
      minHeight: 48,
      overflow: 'hidden',
      borderWidth: 1,
      borderRadius: 8,
      borderColor: COLORS.GREEN,
    },
    fieldInRow: {
      flex: 1,
      minWidth: 0,
      borderWidth: 0,
      paddingHorizontal: SPACERS[3],
      // The frame would cut off the browser's focus outline.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    centredText: { textAlign: 'center' },
    buttonInRow: { minWidth: 72, paddingHorizontal: SPACERS[3], borderRadius: 0 },

    // As high as the link that replaces the countdown, so that nothing moves.
    resendRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 44,
    },
    resend: { ...faceStyle('BOLD'), color: COLORS.GREEN_DARK_1 },
    changeNumber: {
      alignSelf: 'flex-start',
      justifyContent: 'center',
      minHeight: 44,
      marginTop: -SPACERS[3],
    },
    error: { color: COLORS.RED },

    // The registration steps: a list on the sign-in page, a stepper above the form
    stepCircle: { ...centred, ...square(24), borderRadius: 12, backgroundColor: COLORS.PINK_LIGHTER },
    stepCounter: { ...counter, backgroundColor: COLORS.PINK },
    stepCounterInProgress: {
      ...counter,
      borderWidth: 2,
      borderColor: COLORS.GREY_LIGHTER,
      backgroundColor: COLORS.WHITE,
    },
    stepperLine: { width: windowWidth / 4.5, height: 2, backgroundColor: COLORS.GREY_LIGHT },
    stepLabel: { width: windowWidth / 4 },

    documentPicture: { ...square(100), borderRadius: 16 },
    videoThumbnail: { width: 74, height: 60 },
  });

let made: { windowWidth: number; styles: ReturnType<typeof makeStyles> } | undefined;

/** Styles of the sign-in page and the registration form. */
export function onboardingStyles() {
  const windowWidth = Dimensions.get('window').width;
  if (made?.windowWidth !== windowWidth) made = { windowWidth, styles: makeStyles(windowWidth) };
  return made.styles;
}
