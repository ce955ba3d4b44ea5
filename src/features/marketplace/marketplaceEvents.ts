import { useEffect, useEffectEvent } from 'react';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents } from '@/core/services/eventNames';
import type { TrackingRecord } from '@/core/services/outsideClient';

export const marketplaceScreens = {
  MARKETPLACE_BRANDS: 'Marketplace_Brands',
  MARKETPLACE_PRODUCTS: 'Marketplace_Products',
  MARKETPLACE_CHECKOUT: 'Marketplace_Checkout',
  MARKETPLACE_ORDER_PLACED: 'Marketplace_Order_Placed',
  MARKETPLACE_ORDERS: 'Marketplace_Orders',
  MARKETPLACE_ORDER_DETAILS: 'Marketplace_Order_Details',
};

export const marketplaceActionTypes = {
  MARKETPLACE_BRAND_BANNER_CLICKED: 'Marketplace_Brand_Banner_Clicked',
  MARKETPLACE_ORDERS_CLICKED: 'MARKETPLACE_ORDERS_CLICKED',
};

/** Events of the brand marketplace go to the engagement service only. */
export const logMarketplaceEvent = (name: string, props?: TrackingRecord) => logEvent(name, props);

export const logMarketplaceScreenLoad = (props: TrackingRecord & { screen: string }) =>
  logMarketplaceEvent(engagementEvents.SCREEN_LOAD, props);

/** Logs the screen's load event once, when the screen opens. */
export function useScreenLoadEvent(props: TrackingRecord & { screen: string }) {
  const log = useEffectEvent(() => logMarketplaceScreenLoad(props));
  useEffect(() => log(), []);
}

export const logMarketPlaceButtonClick = (props: TrackingRecord) =>
  logMarketplaceEvent(engagementEvents.BUTTON_CLICK, props);
