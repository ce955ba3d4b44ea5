/*
 * Defines which steps explain a screen and in which order. `CoachMark` takes the list of its
 * screen and uses the stored count as the index: with a count of 1, MyStore shows its second step,
 * and with 3 it shows nothing. The order is therefore tied to what phones have stored. A step
 * appended to Store would also appear to retailers whose count is already 2, while one inserted at
 * the front would show them the present second step again.
 */
import type { ComponentType } from 'react';
import { demoVideos } from '@/core/constants/demoVideos';
import type { CoachMarkScreen } from '@/core/state/coachMarks';
import type { TextKey } from '@/core/texts';
import type { coachMarkPlaces } from './coachMarkStyles';
import * as mocks from './mocks';

/**
 * A step with a `videoId` behaves differently: its callout is blue and holds the video and a
 * button, and a press beside them doesn't close it. Without a `videoId` a transparent cover closes
 * the step wherever it is pressed.
 */
export interface CoachMarkConfig {
  /**
   * Must be a key of `coachMarkPlaces`, spelled exactly as there, or the code doesn't compile. A
   * new place has to be added there first.
   */
  place: keyof ReturnType<typeof coachMarkPlaces>;
  /**
   * Translated when the step is rendered, and then given an exclamation mark unless
   * `isPlainHeading` is set: NEW_ORDER becomes "New Order!" in English. The result also names the
   * dialog and serves as the title in the click log and on the video page.
   */
  heading: TextKey;
  /**
   * Shown below the heading as it is, without an added mark. In steps without a video it is also
   * read out after the heading, as part of the label of the cover.
   */
  subHeading: TextKey;
  /** Leaves out the exclamation mark after the heading. */
  isPlainHeading?: boolean;
  /** A drawing of the explained control. Without it the screen passes its own view as `Component`. */
  Mock?: ComponentType<{ label?: string }>;
  /** Offers this help video. */
  videoId?: string;
}

/** The steps of each screen, in their order. */
export const coachMarkConfigs: Record<CoachMarkScreen, CoachMarkConfig[]> = {
  Store: [
    {
      place: 'shopCompletion',
      heading: 'SHOP_COMPLETION',
      subHeading: 'SHOP_COMPLETION_DESC',
      Mock: mocks.SetUpProgress,
    },
    { place: 'help', heading: 'CHAT_WITH_US_STR', subHeading: 'TROUBLE_CHAT_US', Mock: mocks.HelpPill },
  ],
  MyStore: [
    { place: 'orders', heading: 'NEW_ORDER', subHeading: 'NEW_ORDER_COUNT_DESC', Mock: mocks.OrdersTab },
    {
      place: 'walletInfo',
      heading: 'WALLET_COACHMARKS_TITLE',
      subHeading: 'WALLET_COACHMARKS_DESC1',
      isPlainHeading: true,
      Mock: mocks.CoinPill,
      videoId: demoVideos.wallet.introduction.en,
    },
    {
      place: 'accountDetails',
      heading: 'ACCOUNT_DETAILS',
      subHeading: 'ACCOUNT_DETAILS_DESC',
      Mock: mocks.AccountMark,
    },
  ],
  SmartCatalogues: [
    { place: 'editPrice', heading: 'EDIT_PRICE', subHeading: 'EDIT_PRICE_DESC', Mock: mocks.ProductToAdd },
  ],
  PopularProducts: [
    {
      place: 'removeProduct',
      heading: 'REMOVE_ADDED_PRODUCT',
      subHeading: 'REMOVE_ADDED_PRODUCT_DESC',
      Mock: mocks.AddedProduct,
    },
  ],
  PriceRecommendation: [
    {
      place: 'updateAll',
      heading: 'UPDATE_ALL_PRICES',
      subHeading: 'UPDATE_ALL_PRICES_DESC',
      Mock: mocks.UpdateAllBar,
    },
  ],
  PriceSuggestion: [
    {
      place: 'priceSuggestion',
      heading: 'SUGGESTED_SELLING_PRICE',
      subHeading: 'SUGGESTED_SELLING_PRICE_DESC',
      Mock: mocks.SuggestedPrices,
    },
  ],
  ProductRecommendation: [
    {
      place: 'addAll',
      heading: 'ADD_ALL_PRODUCTS',
      subHeading: 'ADD_ALL_PRODUCTS_DESC',
      Mock: mocks.AddAllBar,
    },
  ],
  Settlements: [
    {
      place: 'downloadSettlements',
      heading: 'NEW',
      subHeading: 'DOWNLOAD_SETTLEMENT_DESC',
      Mock: mocks.SettlementRow,
    },
  ],
  ReconciledDetails: [
    {
      place: 'settlementDownloadIcon',
      heading: 'NEW',
      subHeading: 'DOWNLOAD_SETTLEMENT_DESC',
      Mock: mocks.HeaderDownload,
    },
  ],
  NewOrders: [
    { place: 'NewOrders', heading: 'NEW_ORDER', subHeading: 'NEW_ORDER_DESC', Mock: mocks.OrderRow },
  ],
  PendingOrder: [
    {
      place: 'PendingOrder',
      heading: 'CONFIRM_THIS_ORDER',
      subHeading: 'CONFIRM_THIS_ORDER_DESC',
      Mock: mocks.RejectOrConfirm,
    },
  ],
  WaitingForPayment: [
    {
      place: 'WaitingForPayment',
      heading: 'WAITING_FOR_PAYMENT',
      subHeading: 'WAITING_FOR_PAYMENT_DESC',
      isPlainHeading: true,
      Mock: mocks.WaitingBar,
    },
  ],
  SlideToDispatchOrder: [
    {
      place: 'SlideToDispatchOrder',
      heading: 'CLICK_TO_MARK_AS_PACKED_OR_DISPATCHED',
      subHeading: 'CLICK_TO_MARK_AS_PACKED_OR_DISPATCHED_DESC',
      isPlainHeading: true,
      Mock: mocks.StatusButton,
    },
  ],
  SlideToDeliverOrder: [
    {
      place: 'SlideToDeliverOrder',
      heading: 'CLICK_TO_MARK_AS_PACKED_OR_DELIVERED',
      subHeading: 'CLICK_TO_MARK_AS_PACKED_OR_DELIVERED_DESC',
      isPlainHeading: true,
      Mock: mocks.StatusButton,
    },
  ],
  ShopCard: [{ place: 'ShopCard', heading: 'SHARE_WITH_CUSTOMERS', subHeading: 'SHARE_WITH_CUSTOMERS_NOTE' }],
  Reviews: [
    {
      place: 'aggreagtedStickers',
      heading: 'COMPLIMENTS_RECEIVED_HEADING',
      subHeading: 'COMPLIMENTS_RECEIVED_SUBHEADING',
    },
  ],
};
