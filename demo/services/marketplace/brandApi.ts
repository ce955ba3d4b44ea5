/*
 * Builds a fixed list of brands and their wholesale products once, when the module loads, and
 * serves both over HTTP together with a banner and a delivery check by pincode. One table of
 * ranges feeds both lists: a brand's id is its row position plus one, and each product carries
 * that number as `brandId`. The cart and the orders read the same two arrays, so they agree with
 * these routes on prices and minimum quantities.
 */
import { Hono } from 'hono';
import type { Data } from '@/core/api/services';
import type { Brand, BrandBanner, BrandProduct } from '@/core/api/types/marketplace';
import { type Demo, pageByNext } from '../../http/context';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { inLanguage, type Texts } from '../../samples/texts';
import { libraryOf, type ShopKind, unitLabel } from '../catalogue/products';

/** The brands that sell to shops, and their products. */
export const brandApi = new Hono<Demo>();

/**
 * Ids follow the row order, so a row inserted in the middle renumbers the brands after it. Two
 * rows draw on the grocery library; their patterns start with different words, so no category
 * matches both.
 */
const RANGES: [name: string, colour: string, description: string, kind: ShopKind, categories: RegExp][] = [
  ['Sahyadri Foods', '4c7a34', 'Atta, rice and dal, straight from the mill', 'grocery', /^atta/],
  ['Mithaiwala Bros.', 'f39c12', 'Sweets and farsan for every day', 'sweets', /^(mithai|namkeen)/],
  ['Chamak Home Care', '2b2ba0', 'Soaps, powders and all that makes a home shine', 'grocery', /^home/],
  [
    'Arogya Healthcare',
    '1f8a70',
    'What every home needs in its cupboard',
    'pharmacy',
    /^(first-aid|vitamins)/,
  ],
];

export const brands = RANGES.map(([businessName, colour, description], index) => ({
  id: index + 1,
  businessName,
  brandImage: pictureOf('card', colour, businessName),
  description,
})) satisfies Brand[];

export const brandProducts = RANGES.flatMap(([, , , kind, categories], index) =>
  libraryOf(kind)
    .filter(({ primaryCategoryId }) => categories.test(String(primaryCategoryId)))
    .map((product) => {
      // Rounded up to a whole number: a selling price of 99 gives 84.15, which becomes 85.
      const wholeSalePrice = Math.ceil(product.sellingPrice * 0.85);
      return {
        id: product.libraryProductId,
        brandId: index + 1,
        name: product.displayName,
        imageUrl: product.imageUrl,
        measurementValue: String(product.unit),
        measurementUnit: unitLabel(product.uom),
        retailPrice: product.mrp,
        wholeSalePrice,
        margin: product.mrp - wholeSalePrice,
        minimumOrderQuantity: 6,
      };
    }),
) satisfies BrandProduct[];

brandApi.get('/brand', (c) => c.json({ data: brands } satisfies Data<Brand[]>));

const BANNER_TEXT: Texts = {
  en: 'Buy stock from brands, at wholesale prices',
  hi: 'ब्रांड से होलसेल दाम पर माल खरीदें',
  mr: 'ब्रँडकडून होलसेल दरात माल घ्या',
  gu: 'બ્રાન્ડ પાસેથી હોલસેલ ભાવે માલ ખરીદો',
  kn: 'ಬ್ರ್ಯಾಂಡ್‌ಗಳಿಂದ ಸಗಟು ಬೆಲೆಗೆ ಖರೀದಿಸಿ',
  te: 'బ్రాండ్ల నుండి హోల్‌సేల్ ధరకే కొనండి',
};

/** The request names no language, so the language of the retailer's first shop is used. */
brandApi.get('/brand/banner/', (c) => {
  // Without a shop, or without a language in its profile, the choice falls back to 'en'.
  const text = inLanguage(BANNER_TEXT, c.get('world').shops[0]?.profile.language_selected ?? 'en');
  return c.json({ data: [{ image: pictureOf('cartons', '14705b', text) }] } satisfies Data<BrandBanner[]>);
});

// The brand's number is compared as text with the query value, so a missing or unknown `brand_id`
// matches no product and an empty list is paged.
brandApi.get('/brand/product/', (c) =>
  c.json(
    pageByNext(
      c,
      brandProducts.filter(({ brandId }) => String(brandId) === c.req.query('brand_id')),
    ),
  ),
);

/** The brands deliver only in the state of Maharashtra. */
brandApi.get('/brand/serviceability/:pincode', (c) =>
  c.json({ data: { success: /^4[0-4]\d{4}$/.test(c.req.param('pincode')) } }),
);
