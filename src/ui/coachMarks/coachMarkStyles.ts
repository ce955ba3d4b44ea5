import { StyleSheet, type ViewStyle } from 'react-native';
import { COLORS, SPACERS } from '../theme';

const POINTER = 8;
export const TAB_BAR_HEIGHT = 70;

/**
 * The layout of a step: the mock covers the real control, the callout is beside it, and the pointer is on the
 * callout.
 */
export interface CoachMarkPlace {
  /** Relative to the page. */
  wrapper: ViewStyle;
  callout: 'above' | 'below';
  /** The distances of the callout from an edge of the wrapper, and of the pointer from an edge of the callout. */
  calloutAt: { left: number } | { right: number };
  pointerAt: { left: number } | { right: number };
}

const atFoot = { bottom: 0 };
/** Below the header, the search bar, the categories and the heading of the first section. */
const onFirstProduct = { top: 348, minHeight: 136 };
const atEnd = { justifyContent: 'flex-end' } as const;

/** The least window height at which a callout fits below the first product. */
const ROOM_BELOW_PRODUCT = 640;

/** The layout of all steps for a window size. */
export function coachMarkPlaces(width: number, height: number) {
  const tab = width / 4;
  return {
    shopCompletion: {
      wrapper: { top: 152, backgroundColor: COLORS.WHITE },
      callout: 'below',
      calloutAt: { right: 16 },
      pointerAt: { left: 16 },
    },
    // The help button is 48 above the tab bar.
    help: {
      wrapper: { bottom: TAB_BAR_HEIGHT + SPACERS[12], right: 16, ...atEnd },
      callout: 'above',
      calloutAt: { right: 16 },
      pointerAt: { right: 16 },
    },
    // The third of four tabs.
    orders: {
      wrapper: { bottom: 0, left: 2 * tab, width: tab },
      callout: 'above',
      calloutAt: { right: -36 },
      pointerAt: { right: 36 + tab / 2 - POINTER },
    },
    walletInfo: {
      wrapper: { top: 18, right: 104, ...atEnd },
      callout: 'below',
      calloutAt: { right: -10 },
      pointerAt: { right: 16 },
    },
    accountDetails: {
      wrapper: { top: 16, right: 16, ...atEnd },
      callout: 'below',
      calloutAt: { right: -10 },
      pointerAt: { right: 16 },
    },
    editPrice: {
      wrapper: onFirstProduct,
      callout: height < ROOM_BELOW_PRODUCT ? 'above' : 'below',
      calloutAt: { right: 16 },
      pointerAt: { right: 16 },
    },
    removeProduct: {
      wrapper: onFirstProduct,
      callout: 'above',
      calloutAt: { right: 16 },
      pointerAt: { right: 16 },
    },
    updateAll: {
      wrapper: atFoot,
      callout: 'above',
      calloutAt: { right: 16 },
      pointerAt: { right: 16 },
    },
    priceSuggestion: {
      wrapper: { top: 158 },
      callout: 'below',
      calloutAt: { right: 40 },
      pointerAt: { right: 16 },
    },
    addAll: {
      wrapper: atFoot,
      callout: 'above',
      calloutAt: { right: 16 },
      pointerAt: { right: 16 },
    },
    downloadSettlements: {
      wrapper: { top: 123 },
      callout: 'below',
      calloutAt: { right: 20 },
      pointerAt: { right: 16 },
    },
    settlementDownloadIcon: {
      wrapper: { top: 20, right: 16, ...atEnd },
      callout: 'below',
      calloutAt: { right: 0 },
      pointerAt: { right: 14 },
    },
    NewOrders: {
      wrapper: { top: 176 },
      callout: 'below',
      calloutAt: { left: 32 },
      pointerAt: { left: 16 },
    },
    PendingOrder: {
      wrapper: atFoot,
      callout: 'above',
      calloutAt: { right: 32 },
      pointerAt: { right: 48 },
    },
    WaitingForPayment: {
      wrapper: atFoot,
      callout: 'above',
      calloutAt: { right: 16 },
      pointerAt: { right: 16 },
    },
    SlideToDispatchOrder: {
      wrapper: atFoot,
      callout: 'above',
      calloutAt: { right: 16 },
      pointerAt: { right: 16 },
    },
    SlideToDeliverOrder: {
      wrapper: atFoot,
      callout: 'above',
      calloutAt: { right: 16 },
      pointerAt: { right: 16 },
    },
    ShopCard: {
      wrapper: { top: 70 },
      callout: 'below',
      calloutAt: { right: 32 },
      pointerAt: { right: 16 },
    },
    aggreagtedStickers: {
      wrapper: { top: 74, backgroundColor: COLORS.WHITE },
      callout: 'below',
      calloutAt: { left: 32 },
      pointerAt: { left: 16 },
    },
  } satisfies Record<string, CoachMarkPlace>;
}

/** The styles shared by all steps. */
export function coachMarkStyles(width: number) {
  return StyleSheet.create({
    container: { flex: 1 },
    componentCover: {
      ...StyleSheet.absoluteFill,
      zIndex: 1000,
      borderRadius: 0,
      backgroundColor: COLORS.TRANSPARENT,
    },
    wrapperContainer: { position: 'absolute', width, flexDirection: 'row' },
    callout: {
      position: 'absolute',
      width: Math.min((2 * width) / 3, 240),
      paddingHorizontal: SPACERS[4],
      paddingVertical: SPACERS[2],
      borderRadius: 2,
      backgroundColor: COLORS.WHITE,
    },
    // Next to the mock, whatever the height of mock and callout.
    above: { bottom: '100%', marginBottom: SPACERS[3] },
    below: { top: '100%', marginTop: SPACERS[3] },
    triangle: {
      position: 'absolute',
      width: 0,
      height: 0,
      borderLeftWidth: POINTER,
      borderRightWidth: POINTER,
      borderBottomWidth: POINTER,
      borderColor: COLORS.TRANSPARENT,
      borderBottomColor: COLORS.WHITE,
    },
    pointingUp: { top: -7 },
    pointingDown: { bottom: -7, transform: [{ rotate: '180deg' }] },
    videoLevel: { zIndex: 1001 },
    videoCallout: { backgroundColor: COLORS.BLUE },
    videoTriangle: { borderBottomColor: COLORS.BLUE },
  });
}
