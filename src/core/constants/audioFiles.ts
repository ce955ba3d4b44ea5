import type { LanguageCode } from '@/core/texts';

/** Each explainer exists in Hindi and English. Speakers of other languages get the closer one. */
function recordings<Name extends string>(name: Name): Record<LanguageCode, `${Name}_${'hi' | 'en'}`> {
  const hindi = `${name}_hi` as const;
  const english = `${name}_en` as const;
  return { hi: hindi, mr: hindi, gu: hindi, en: english, te: english, kn: english };
}

/** Recordings that explain the figures of the sales analytics. */
export const audioFiles = {
  analytics: {
    home: {
      overallMetrics: recordings('overallmetrics'),
      orderMetrics: recordings('ordermetrics'),
      onlineVisitors: recordings('onlinevisitors'),
      kirovoOffers: recordings('kirovooffers'),
      shopOffers: recordings('shopoffers'),
      productCatalogue: recordings('onlinecatalogue'),
      positiveReviews: recordings('positivereviews'),
      negativeReviews: recordings('negativereviews'),
      paymentModes: recordings('paymentmodes'),
      topProductsSold: recordings('topproductsold'),
      topCategoriesSold: recordings('topcategoriessold'),
      popularProducts: recordings('popularproducts'),
    },
    kirovoOffers: {
      kirovoCoupons: recordings('kirovocoupons'),
      flashSales: recordings('flashsales'),
      scratchCards: recordings('scratchcards'),
    },
    shopOffers: {
      comboOffers: recordings('combooffers'),
      freeProduct: recordings('freeproduct'),
      instantDiscount: recordings('instantdiscount'),
    },
    lostSales: {
      topCancelledProducts: recordings('topcancelledproducts'),
    },
  },
};

type ValueOf<Table> = Table extends unknown ? Table[keyof Table] : never;

/** The recording of an explainer for each language of the app. */
export type Explainer = ValueOf<ValueOf<typeof audioFiles.analytics>>;
export type RecordingName = ValueOf<Explainer>;
