import { StyleSheet } from 'react-native';
import { usePosterWidth } from '@/ui/share/usePosterWidth';
import { commonStyles } from '@/ui/styles/commonStyles';
import { COLORS, SPACERS } from '@/ui/theme';

const TILE_SIZE = 162;
/** Kept free at the end of a page for the floating support button. */
export const SUPPORT_SPACE = 96;

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const tile = {
  ...centred,
  width: TILE_SIZE,
  height: TILE_SIZE,
  borderStyle: 'dashed',
  borderColor: COLORS.GREY_LIGHT,
  borderRadius: 8,
} as const;

const styles = StyleSheet.create({
  ...commonStyles,
  centred,
  struck: { textDecorationLine: 'line-through' },

  // The forms
  pictureTile: { ...tile, flexShrink: 1, borderWidth: 2, backgroundColor: COLORS.GREY_LIGHT2 },
  discountTile: { ...tile, overflow: 'hidden', borderWidth: 1, backgroundColor: COLORS.WHITE },
  productPicture: { width: 96, height: 96 },
  cameraBadge: { position: 'absolute', right: -4, bottom: -4 },
  submitBar: { paddingVertical: SPACERS[1], paddingHorizontal: SPACERS[4] },

  // The recommended offers
  recommendedCard: {
    margin: SPACERS[2],
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.3)',
  },

  // The lists
  listCard: {
    marginTop: SPACERS[4],
    marginHorizontal: SPACERS[4],
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: COLORS.GREY_LIGHTER,
  },
  emptyPage: { flexGrow: 1, paddingBottom: SUPPORT_SPACE - SPACERS[6] },
  shareBar: { flexDirection: 'row', height: 48 },
  shareButton: {
    ...centred,
    flex: 1,
    flexDirection: 'row',
    gap: SPACERS[2],
    borderRadius: 0,
    backgroundColor: COLORS.GREEN_DARK,
  },
  whatsAppButton: { ...centred, width: 96, borderRadius: 0, backgroundColor: COLORS.GREEN },
});

/** The styles that the offer forms, the posters and the lists share. */
export function useOfferStyles() {
  const width = usePosterWidth();
  return { ...styles, poster: { width, overflow: 'hidden', backgroundColor: COLORS.WHITE } as const };
}
