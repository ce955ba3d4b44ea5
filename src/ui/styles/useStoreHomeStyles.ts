/*
 * Builds the style table of the shop's home from a few sizes and shape helpers on top of the
 * common styles. Everything is computed once when the module loads, and the hook at the end
 * returns that same table to each caller. The sizes taken from the window therefore stay as they
 * were at loading, also after a rotation, unlike in the hooks that read `useWindowDimensions`.
 */
import { Dimensions, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS, FONTSIZE, SPACERS } from '../theme';
import { commonStyles } from './commonStyles';

/**
 * Also the width of the swipe message, which spans the window.
 */
const WINDOW_WIDTH = Dimensions.get('window').width;
/**
 * Leaves 16 for the margins at the two sides. The height is a third of the width: a window 360
 * wide gives a banner of 344 by about 115.
 */
const BANNER_WIDTH = WINDOW_WIDTH - 16;
/**
 * Four and a half stickers fit across the window, so the cut one hints that the row scrolls. A
 * window 360 wide gives 80; below 288 the minimum of 64 applies.
 */
const STICKER_SIZE = Math.max(64, WINDOW_WIDTH / 4.5);
/**
 * Shared by the card's box, its picture and the offer box below, which must be equally wide to
 * line up.
 */
const PROMOTE_CARD_SIZE = 296;
/**
 * Used for the corners of cards, boxes and buttons. Some radii in the table are written as numbers
 * and don't follow it.
 */
const CARD_RADIUS = 8;

/**
 * Returns a new object on each call, so the results can be spread and extended without affecting
 * each other.
 */
const square = (side: number) => ({ width: side, height: side });
/**
 * The radius is half the side: `circle(70)` gives 35. The logo inside that circle repeats the 35
 * by hand, so change the two together.
 */
const circle = (side: number) => ({ ...square(side), borderRadius: side / 2 });
/**
 * Fills the parent, which therefore needs a size of its own, as the banner and offer containers
 * have.
 */
const filling = { width: '100%', height: '100%' } as const;
/**
 * Centres on both axes, whatever the direction of the flex container.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * Centres only across the row. Entries that also need spacing along it add their own
 * `justifyContent`.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;
/**
 * Only the top corners are rounded, as the share bar is meant to continue the card and rounds the
 * bottom ones.
 */
const curvedTop = { borderTopLeftRadius: CARD_RADIUS, borderTopRightRadius: CARD_RADIUS };
/**
 * A band 32 high along the lower edge of its parent. `storeNameStripe` uses it without a
 * background, `storeNameContainer` adds white.
 */
const stripe = {
  position: 'absolute',
  left: 0,
  right: 0,
  bottom: 0,
  height: 32,
  justifyContent: 'center',
  paddingHorizontal: SPACERS[2],
} satisfies ViewStyle;

/**
 * Later entries win over the common ones. `header` keeps the common header and adds spacing, while
 * `mainContainer` is written anew. Mind the negative margins: in the common styles the number is a
 * step, but `marginTopN6`, `marginTopN8`, `marginTopN15` and `marginTopN20` here are plain pixels,
 * whereas `marginHn1` is a step again. `cardPosition` starts at the parent's lower edge instead of
 * hiding the card, because a card with `display: 'none'` would have no layout to capture.
 */
const styles = StyleSheet.create({
  ...commonStyles,

  // The page
  mainContainer: { flex: 1, ...filling, backgroundColor: COLORS.GREY_LIGHTER },
  header: { ...commonStyles.header, justifyContent: 'space-between' },
  seeAllHeaderHeight: { height: 56 },
  helpVideoBtn: {
    marginLeft: SPACERS[2],
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[2],
    borderRadius: CARD_RADIUS,
    backgroundColor: COLORS.BLUE_DARK,
  },
  closeButton: { position: 'absolute', top: SPACERS[1], right: SPACERS[3], zIndex: 1 },
  modalContainer: { backgroundColor: COLORS.TRANSPARENT },

  // The progress of the shop's setup
  progressBar: {
    width: 204,
    height: 4,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
  animatedView: { height: 4, borderRadius: 4, backgroundColor: COLORS.BLUE },
  setupCompletionStatus: {
    ...row,
    justifyContent: 'space-between',
    padding: SPACERS[3],
    borderWidth: 1,
    borderRadius: CARD_RADIUS,
    borderColor: COLORS.BLUE,
  },
  deliveryOnOff: { ...row, justifyContent: 'space-between', padding: SPACERS[4] },
  actionBar: { ...row, justifyContent: 'center', height: 48, backgroundColor: COLORS.GREEN },

  // The shop's name and logo
  storeLogoContainer: { ...circle(70), ...centred, backgroundColor: COLORS.BLUE_LIGHTER },
  storeLogo: { ...filling, borderRadius: 35 },
  addImage: { position: 'absolute', right: 0, bottom: 0, zIndex: 1 },
  storeInfo: {
    padding: SPACERS[4],
    borderWidth: 1,
    borderStyle: 'dotted',
    borderRadius: CARD_RADIUS,
    borderColor: COLORS.GREY_LIGHT,
  },
  divider: { width: 1, alignSelf: 'stretch', backgroundColor: COLORS.GREY_LIGHT },
  urlCopiedStatus: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 100,
    padding: SPACERS[4],
    backgroundColor: COLORS.BLACK,
  },
  customizeText: {
    zIndex: 1,
    alignSelf: 'flex-start',
    marginBottom: -SPACERS[3],
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[2],
    borderRadius: 4,
    backgroundColor: COLORS.YELLOW,
  },
  languageContainer: {
    ...row,
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[3],
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.BLUE,
  },

  // First products and categories
  startAddingProduct: { padding: SPACERS[4], borderRadius: CARD_RADIUS, backgroundColor: COLORS.WHITE },
  productsImageContainer: { width: '100%', height: 50 },
  startAddingProductBtn: {
    ...centred,
    minHeight: 48,
    borderRadius: CARD_RADIUS,
    backgroundColor: COLORS.GREEN,
  },
  categories: { flexDirection: 'row', padding: SPACERS[4] },
  categoryContainer: { width: 96, marginRight: SPACERS[4] },
  categoryImageContainer: { ...square(96), overflow: 'hidden', borderRadius: CARD_RADIUS },
  categoryShare: { ...row, justifyContent: 'center', paddingVertical: SPACERS[2] },

  // Help video and rating
  demoVidBox: { ...square(60), ...centred, overflow: 'hidden', borderRadius: CARD_RADIUS },
  animFullScreenButton: { position: 'absolute', top: '25%', left: '25%' },
  ratingBox: {
    ...row,
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[2],
    borderRadius: 16,
    backgroundColor: COLORS.GREEN,
  },

  // Cards that are rendered off screen to be captured
  cardPosition: { position: 'absolute', top: '100%', zIndex: -1 },
  shareCardBox: { ...square(136), overflow: 'hidden' },
  shareCardImage: square(136),
  shareCardBorder: { borderWidth: 1, borderRadius: CARD_RADIUS, borderColor: COLORS.GREY_LIGHT },
  storeNameStripe: stripe,
  storeNameContainer: { ...stripe, backgroundColor: COLORS.WHITE },

  // Promote cards and their share bar
  promoteCardBox: { ...square(PROMOTE_CARD_SIZE), ...curvedTop, overflow: 'hidden' },
  shareCardImage2: { ...square(PROMOTE_CARD_SIZE), ...curvedTop },
  promoteCardOfferBox: {
    width: PROMOTE_CARD_SIZE,
    borderWidth: 1,
    borderRadius: CARD_RADIUS,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.WHITE,
  },
  promoteShareBox: {
    flexDirection: 'row',
    width: '100%',
    height: 48,
    overflow: 'hidden',
    borderBottomLeftRadius: CARD_RADIUS,
    borderBottomRightRadius: CARD_RADIUS,
  },
  promoteShareSec1: {
    ...row,
    flex: 1,
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: SPACERS[3],
    borderRadius: 0,
    backgroundColor: COLORS.GREEN_DARK,
  },
  promoteShareSec2: {
    ...centred,
    width: 96,
    height: 48,
    paddingHorizontal: SPACERS[4],
    borderRadius: 0,
    backgroundColor: COLORS.GREEN,
  },
  promoteCardInfo: {
    ...row,
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    justifyContent: 'space-between',
  },
  promoteInfoBox: { ...centred, width: 75, height: 32 },
  flashSaleYellowBg: {
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
    backgroundColor: COLORS.YELLOW,
  },

  // Banners and offers
  bannerImageContainer: {
    width: BANNER_WIDTH,
    height: BANNER_WIDTH / 3,
    marginHorizontal: SPACERS[2],
    overflow: 'hidden',
    borderRadius: CARD_RADIUS,
  },
  bannerImage: filling,
  swipeMsgContainer: { ...centred, width: WINDOW_WIDTH, height: 26 },
  offerImageContainer: { ...square(56), overflow: 'hidden', borderRadius: CARD_RADIUS },
  offerImage: filling,
  offerIconAbsolute: { position: 'absolute', top: -20, right: -20 },

  // Compliments and stories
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
  stories: { ...circle(32), ...centred, backgroundColor: COLORS.WHITE },
  storiesIcon: circle(28),
  newStoryIndicator: {
    ...circle(SPACERS[2]),
    position: 'absolute',
    top: 0,
    right: 0,
    backgroundColor: COLORS.YELLOW,
  },

  // Products and charts
  imageContainer: { width: 80, height: 88 },
  productName: { width: 200 },
  buttonWidth: { width: 85 },
  splineChartWrapper: { height: 250 },
  splineChartContainer: { height: 250 },

  // QR card, referral and rewards
  qrContainer: { ...centred, padding: SPACERS[4], backgroundColor: COLORS.WHITE },
  previewBorder: { borderWidth: 1, borderColor: COLORS.GREY_LIGHT },
  qrIcon: square(40),
  referralImage: { width: '100%', height: 175 },
  rewardImage: square(60),
  referralContent: { position: 'absolute', top: 0, left: 0, right: 0 },

  // Single properties
  w72: { width: 72 },
  w80: { width: 80 },
  w102: { width: 102 },
  w136: { width: 136 },
  w200: { width: 200 },
  w232: { width: 232 },
  w256: { width: 256 },
  h32: { height: 32 },
  h80: { height: 80 },
  fontSize6: { fontSize: 6 },
  fontSize7: { fontSize: 7 },
  fontSize8: { fontSize: 8 },
  fontSize12: { fontSize: 12 },
  textContent: { fontSize: FONTSIZE.MD },
  opacity30: { opacity: 0.3 },
  rotateN90: { transform: [{ rotate: '-90deg' }] },
  borderBottomDotted: commonStyles.dottedBottomBorder,
  borderGrey: { borderWidth: 1, borderColor: COLORS.GREY },
  marginBottomN15: { marginBottom: -15 },
  marginTopN6: { marginTop: -6 },
  marginTopN8: { marginTop: -8 },
  marginTopN15: { marginTop: -15 },
  marginTopN20: { marginTop: -20 },
  marginHn1: { marginHorizontal: -SPACERS[1] },
  paddingTop1Half: { paddingTop: 6 },
  justifyCenter: commonStyles.justifyContentCenter,
});

/**
 * The styles of the shop's home and of the features that it shows, such as promote cards, offers, banners and
 * referrals.
 */
export const useStoreHomeStyles = () => styles;
