import { StyleSheet } from 'react-native';
import { COLORS, SPACERS } from '@/ui/theme';

/** Styles shared by the home's free SMS and their pages. */
export const freeSmsStyles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 8, borderColor: COLORS.GREY, backgroundColor: COLORS.WHITE },
  tag: {
    alignSelf: 'flex-end',
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[3],
    borderTopRightRadius: 7,
    borderBottomLeftRadius: 8,
    backgroundColor: COLORS.YELLOW,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  borderedButton: {
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[3],
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.GREY,
    backgroundColor: COLORS.WHITE,
  },
  sendRing: {
    padding: SPACERS[1],
    borderRadius: 32,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 2px 6px #00000040',
  },
  sendCircle: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center', borderRadius: 28 },
});
