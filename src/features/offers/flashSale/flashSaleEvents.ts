import type { Profile } from '@/core/api/types/account';
import type { FlashSaleItem } from '@/core/api/types/offers';
import { screenNames } from '@/core/services/eventNames';

/** The pages with flash sales, as the tracking events name them. */
export const places = {
  home: { screen: screenNames.MY_SHOP, Page_Name: 'Home Page' },
  list: { screen: screenNames.FLASH_SALE, Page_Name: 'See All' },
};

export const storeFields = (store: Partial<Profile>) => ({
  Store_Id: store.code,
  Store_Name: store.displayName,
});

/** The fields of every tracking event about one flash sale. */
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
