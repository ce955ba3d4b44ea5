import type { Profile } from '@/core/api/types/account';
import type { FlashSaleItem } from '@/core/api/types/offers';
import { screenNames } from '@/core/services/eventNames';

/** Where the retailer deals with a flash sale, in the words of the events. */
export const places = {
  home: { screen: screenNames.MY_SHOP, Page_Name: 'Home Page' },
  list: { screen: screenNames.FLASH_SALE, Page_Name: 'See All' },
};

export const storeFields = (store: Partial<Profile>) => ({
  Store_Id: store.code,
  Store_Name: store.displayName,
});

/** What every event about one flash sale tells. */
export const saleFields = (item: FlashSaleItem, store: Partial<Profile>) => ({
  ...storeFields(store),
  Flash_Sale_Id: item.appExId,
  Flash_Sale_Name: 'App Exclusive Offer',
  Shared_Time: new Date().toISOString(),
  Product_Name: item.displayName,
  Product_MRP: item.mrp,
  Product_FlashSalePrice: item.appExOfferAmount,
  'Product_Weight/Unit': item.unitString,
});
