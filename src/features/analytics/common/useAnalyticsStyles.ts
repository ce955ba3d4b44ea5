import { Dimensions, StyleSheet } from 'react-native';
import { commonStyles } from '@/ui/styles/commonStyles';
import { COLORS, SPACERS } from '@/ui/theme';

const WINDOW_WIDTH = Dimensions.get('window').width;
const CARD_WIDTH = WINDOW_WIDTH - 2 * SPACERS[4];
const STICKER_SIZE = Math.max(64, WINDOW_WIDTH / 4.5);

const square = (side: number) => ({ width: side, height: side });
const row = { flexDirection: 'row', alignItems: 'center' } as const;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const outline = { borderWidth: 1, borderRadius: 8, borderColor: COLORS.GREY_LIGHT };
const thumbnail = { ...square(32), ...outline, borderRadius: 4 };
const tile = { width: 0.8 * WINDOW_WIDTH, ...outline, padding: SPACERS[3] };

const styles = StyleSheet.create({
  ...commonStyles,

  // Pages and their blocks
  container: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER },
  blocks: { gap: SPACERS[2], paddingBottom: SPACERS[4] },
  block: { gap: SPACERS[3], padding: SPACERS[4], backgroundColor: COLORS.WHITE },
  spinner: { padding: SPACERS[6] },
  line: { ...row, gap: SPACERS[2] },
  stack: { gap: SPACERS[2] },
  shrinking: { flexShrink: 1 },
  outlinedBox: { ...outline, gap: SPACERS[2], padding: SPACERS[3] },
  dottedBox: { ...outline, borderStyle: 'dotted', borderColor: COLORS.GREY },
  note: {
    flexDirection: 'row',
    gap: SPACERS[2],
    padding: SPACERS[3],
    borderRadius: 8,
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
  w33: { width: 0.33 * CARD_WIDTH },

  // The dashboard
  sectionButton: {
    ...row,
    position: 'absolute',
    bottom: 24,
    left: '38%',
    gap: SPACERS[1],
    minHeight: 44,
    paddingHorizontal: SPACERS[3],
    borderRadius: 22,
    backgroundColor: COLORS.BLUE,
    boxShadow: '0 2px 6px #00000040',
  },
  sectionBottomSheet: { height: 280 },
  speakerIcon: square(24),
  noDataFoundImage: { width: 98, height: 148 },

  // Charts
  chartWrapper: { height: 280, alignItems: 'center' },
  chartContainer: { height: 280, width: 330, maxWidth: '100%' },
  height280: { height: 280 },
  splineChartWrapper: { height: 250 },
  splineChartContainer: { height: 250, width: '100%' },

  // Tiles of the strips
  productSoldContainer80: tile,
  categoriesSoldContainer80: tile,
  popularProductsContainer80: tile,
  stickerView: square(STICKER_SIZE),
  stickerWidth: { width: STICKER_SIZE },
  stickerCountBox: {
    ...centred,
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 24,
    paddingHorizontal: SPACERS[1],
    borderRadius: 12,
    backgroundColor: COLORS.PINK,
  },

  // Pictures of the rows
  customerImage: { ...square(40), borderRadius: 20, backgroundColor: COLORS.BLUE_LIGHTER },
  offerImageContainer: { ...thumbnail, ...centred, overflow: 'hidden' },
  offerImage: square(32),
  productImage: thumbnail,
  cancelledProductImage: square(32),
  valueOfferNameWidth: { width: CARD_WIDTH - 32 - SPACERS[2] },
});

/** The styles of all sales analytics pages. */
export const useAnalyticsStyles = () => styles;
