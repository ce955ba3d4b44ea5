import { StyleSheet, useWindowDimensions } from 'react-native';
import { commonStyles } from '@/ui/styles/commonStyles';
import { COLORS, SPACERS } from '@/ui/theme';

/** Styles of the pages that show the result of the shop's KYC review. */
export function useKycStatusStyles() {
  const window = useWindowDimensions();
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;
  return StyleSheet.create({
    ...commonStyles,
    container: { ...centred, flexGrow: 1, padding: SPACERS[4], borderRadius: 16 },
    words: { alignItems: 'center', gap: SPACERS[3] },
    /** Fills the free space, which pushes the buttons to the bottom of the page. */
    wordsAbove: { ...centred, flexGrow: 1 },
    actions: { alignItems: 'center', alignSelf: 'stretch', gap: SPACERS[2], marginTop: SPACERS[6] },
    actionButton: {
      ...centred,
      flexDirection: 'row',
      width: window.width - 120,
      minHeight: 48,
      paddingVertical: SPACERS[3],
      paddingHorizontal: SPACERS[2],
      borderRadius: 8,
      backgroundColor: COLORS.GREEN,
    },
    link: { ...centred, minHeight: 44, paddingHorizontal: SPACERS[4] },
    confirmation: {
      ...centred,
      flexDirection: 'row',
      alignSelf: 'stretch',
      gap: SPACERS[2],
      padding: SPACERS[3],
      borderRadius: 4,
      backgroundColor: COLORS.BLACK_72,
    },
    sheet: { gap: SPACERS[4], padding: SPACERS[4] },
    divider: { marginHorizontal: -SPACERS[4], borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  });
}
