import { StyleSheet } from 'react-native';
import { COLORS, SPACERS } from '@/ui/theme';

const row = { flexDirection: 'row', alignItems: 'center' } as const;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** The styles of the custom product form and its cards. */
export const customProductStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  fill: { flex: 1 },
  shrinking: { flexShrink: 1 },
  readOnly: { backgroundColor: COLORS.GREY_LIGHT2 },
  page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER },
  blocks: { gap: SPACERS[2], paddingBottom: SPACERS[2] },
  block: { gap: SPACERS[3], padding: SPACERS[4], backgroundColor: COLORS.WHITE },

  photoBlock: { alignItems: 'center', paddingBottom: SPACERS[1] },
  photo: { width: 96, height: 96, borderRadius: 8 },
  editBadge: {
    ...centred,
    position: 'absolute',
    right: -SPACERS[3],
    bottom: -SPACERS[2],
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: COLORS.BLUE,
  },
  cameraButton: {
    ...centred,
    gap: SPACERS[2],
    width: 162,
    height: 162,
    padding: SPACERS[2],
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 16,
    borderColor: COLORS.BLUE_LIGHT,
    backgroundColor: COLORS.BLUE_LIGHTER_1,
  },

  segments: { ...row, gap: SPACERS[2], marginTop: SPACERS[1] },
  segment: {
    ...row,
    flex: 1,
    justifyContent: 'center',
    gap: SPACERS[1],
    minHeight: 44,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.GREY_LIGHT,
  },
  chosenSegment: { borderColor: COLORS.GREEN_DARK },
  dot: { width: 10, height: 10, borderRadius: 5 },

  cardHeader: { ...row, justifyContent: 'space-between', minHeight: 44, marginVertical: -SPACERS[2] },
  // Keeps the fields aligned if one of the labels wraps to two lines.
  fieldRow: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACERS[4] },
  column: { flex: 1 },
  underSellingPrice: { marginTop: -SPACERS[2], marginLeft: '50%', paddingLeft: SPACERS[2] },
  removeRow: { ...row, alignSelf: 'flex-start', gap: SPACERS[1], minHeight: 44, marginVertical: -SPACERS[2] },
  actionRow: {
    ...row,
    justifyContent: 'center',
    gap: SPACERS[2],
    minHeight: 48,
    paddingHorizontal: SPACERS[4],
    backgroundColor: COLORS.WHITE,
  },
});
