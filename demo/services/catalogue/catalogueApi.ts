import { type Context, Hono } from 'hono';
import type { Data } from '@/core/api/services';
import type {
  CatalogueSyncMeta,
  OutOfStockProducts,
  ProductCategories,
  ProductOverview,
  RecommendationStats,
  StoreProductEntry,
} from '@/core/api/types/catalogue';
import type { MonolithPage, SOAPage } from '@/core/api/types/pages';
import { type Demo, pageByNext, pageByOffset, queriedShop, sendingShop, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { daysAgo } from '../../samples/days';
import { kept } from '../../worlds/kept';
import { nextProductId } from '../../worlds/numbers';
import { recordsIn, type Shop } from '../../worlds/world';
import { readFile } from '../account/uploadApi';
import * as catalogue from './catalogue';
import { categoryId, type Product } from './products';

const MAIN = '/homedelivery/v1';
const OUT_OF_STOCK = 'out_of_stock';
/** Every how many products the marketplace has a better price to suggest. */
const SUGGESTION_EVERY = 6;

export const catalogueApi = new Hono<Demo>();

/** Recommendations that the retailer has accepted or put off, by the library's id of the product. */
const answeredOf = kept((_: Shop) => new Set<number>());
/** Per cent off, by category. */
const discountsOf = kept((_: Shop): Record<string, number> => ({}));
/** Laid over the usual record that says how fresh the catalogue is. */
export const catalogueSyncOf = kept((_: Shop): Record<string, unknown> => ({}));

type C = Context<Demo>;

function listIn<T>(c: C, field: string): T[] {
  const list = c.get('body')[field];
  if (!Array.isArray(list)) throw new Refusal(400, `${field} is missing`);
  return list;
}

const rowsIn = <T>(c: C, field: string): T[] => recordsIn<T>(c.get('body')[field], field);

const matching = (c: C) => {
  const wanted = (c.req.query('searchText') ?? '').trim().toLowerCase();
  return ({ displayName }: { displayName: string }) => displayName.toLowerCase().includes(wanted);
};

const onSale = ({ products }: Shop) => products.filter(({ status }) => status !== 'ARCHIVED');

function categoriesOf(products: Product[]) {
  return [...new Set(products.map(({ primaryCategory }) => primaryCategory))].map((displayName) => {
    const inCategory = products.filter(({ primaryCategory }) => primaryCategory === displayName);
    const [first] = inCategory;
    return {
      categoryId: categoryId(displayName),
      displayName,
      image: first?.imageUrl,
      productCount: inCategory.length,
    };
  });
}

/** The shop's own categories, or those of the whole library. */
catalogueApi.get(`${MAIN}/storecategory/`, (c) => {
  if (c.req.query('storeTypeId') === '-1') {
    const [shop] = c.get('world').shops;
    const products = shop ? [...onSale(shop), ...catalogue.libraryFor(shop)] : [];
    return c.json({
      results: categoriesOf(products).map((category) => ({ ...category, children: [] })),
    } satisfies ProductCategories);
  }
  const products = onSale(queriedShop(c));
  const missing = products.filter(({ inStock }) => !inStock).length;
  const outOfStock = {
    categoryId: OUT_OF_STOCK,
    displayName: 'Out of stock',
    image: pictureOf('card', 'c0392b', 'Out of stock'),
    productCount: missing,
  };
  const results = [...(missing ? [outOfStock] : []), ...categoriesOf(products)];
  return c.json({ results, addedProductCount: products.length } satisfies ProductCategories);
});

/** A category of the demo marketplace has one part: itself. */
catalogueApi.get(`${MAIN}/retailerproductoverview/:id`, (c) => {
  const products = onSale(queriedShop(c)).filter(
    (product) => product.primaryCategoryId === c.req.param('id'),
  );
  const results = categoriesOf(products).map((part) => ({ ...part, products: products.slice(0, 3) }));
  return c.json({ count: results.length, results } satisfies ProductOverview);
});

catalogueApi.get(`${MAIN}/retailerproductvariant/`, (c) => {
  const { products } = queriedShop(c);
  const { categoryCode, status } = c.req.query();
  const isAskedFor = (product: Product) =>
    (product.status === 'ARCHIVED') === (status === 'ARCHIVED') &&
    (!categoryCode || product.primaryCategoryId === categoryCode);
  return c.json(pageByOffset(c, products.filter(isAskedFor)) satisfies MonolithPage<StoreProductEntry>);
});

function changed(c: C, shop: Shop): Product {
  const id = Number(c.req.param('id'));
  const change = c.get('body').action === 'ADD_VARIANT' ? catalogue.addVariants : catalogue.changeProduct;
  return change(shop, id, rowsIn(c, 'products'));
}

catalogueApi.patch(`${MAIN}/retailerproductvariant/:id`, (c) =>
  c.json(changed(c, queriedShop(c)) satisfies StoreProductEntry),
);

catalogueApi.get('/search/retailerproductvariant', (c) => {
  const inStockOnly = c.req.query('inStock') === 'true';
  const products = queriedShop(c).products.filter(({ inStock }) => inStock || !inStockOnly);
  return c.json(pageByNext(c, products.filter(matching(c))) satisfies SOAPage<StoreProductEntry>);
});

catalogueApi.patch('/search/retailerproductvariant/:id', (c) => {
  const id = Number(c.req.param('id'));
  const owner = c
    .get('world')
    .shops.find(({ products }) =>
      products.some((product) => product.id === id || product.variants.some((pack) => pack.id === id)),
    );
  if (!owner) throw new Refusal(404, 'Your shop has no such product');
  return c.json({ data: changed(c, owner) } satisfies Data<StoreProductEntry>);
});

interface CustomPack {
  mrp: number;
  sellingPrice: number;
  unit: number | string;
  unitOfMeasurement: string;
}

catalogueApi.post('/search/retailerproductvariant', (c) => {
  const shop = sendingShop(c);
  const { displayName, imageUrl } = c.get('body');
  const [category] = listIn<string>(c, 'categories');
  const variants = rowsIn<CustomPack>(c, 'variants').map(
    ({ mrp, sellingPrice, unit, unitOfMeasurement }) => ({
      id: nextProductId(),
      unit: Number(unit),
      uom: unitOfMeasurement,
      mrp,
      mrpApplicable: true,
      sellingPrice,
      inStock: true,
    }),
  );
  const [first] = variants;
  if (!first || !displayName) throw new Refusal(400, 'A product needs a name and a price');
  const known = [...shop.products, ...catalogue.libraryFor(shop)];
  const product: Product = {
    ...first,
    libraryProductId: nextProductId(),
    displayName: String(displayName),
    imageUrl: String(imageUrl ?? ''),
    primaryCategoryId: String(category),
    primaryCategory: known.find((each) => each.primaryCategoryId === category)?.primaryCategory ?? 'Other',
    status: 'PENDING',
    isCustomProduct: true,
    variants: variants.length > 1 ? variants : [],
  };
  shop.products.push(product);
  return c.json({ data: product });
});

catalogueApi.get(`${MAIN}/libraryproductvariant/`, (c) =>
  c.json(pageByOffset(c, catalogue.libraryRows(queriedShop(c)).filter(matching(c)))),
);

/** A product for an offer; without an answer the shop has none of it. */
catalogueApi.get(`${MAIN}/librarystoreproduct/:id`, (c) => {
  const id = Number(c.req.param('id'));
  const product = queriedShop(c).products.find((each) => each.id === id && each.inStock);
  return c.json(product ?? null);
});

catalogueApi.post(`${MAIN}/bulkadd/product/`, (c) => {
  catalogue.addPacks(sendingShop(c), rowsIn(c, 'products'));
  return c.json({ status: true });
});

catalogueApi.post(`${MAIN}/bulkremove/product/`, (c) => {
  catalogue.removeProducts(sendingShop(c), listIn(c, 'products').map(Number));
  return c.json({ status: true });
});

function takeAll(shop: Shop, products: Product[]) {
  for (const { libraryProductId } of products) catalogue.takeFromLibrary(shop, libraryProductId);
}

catalogueApi.post(`${MAIN}/bulkadd/category/`, (c) => {
  const shop = sendingShop(c);
  const wanted = c.get('body').categoryId;
  takeAll(
    shop,
    catalogue.libraryFor(shop).filter(({ primaryCategoryId }) => primaryCategoryId === wanted),
  );
  return c.json({ status: true });
});

catalogueApi.get(`${MAIN}/addallproducts/:code`, (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  const productCount = catalogue.libraryFor(shop).length;
  return c.json({ productCount, applicableCuratedProductGroupId: `popular-${shop.kind}` });
});

catalogueApi.post(`${MAIN}/groupproductbulkadd/`, (c) => {
  const shop = sendingShop(c);
  takeAll(shop, catalogue.libraryFor(shop));
  return c.json({ requestId: nextProductId(), status: 'COMPLETED' });
});

catalogueApi.get(`${MAIN}/bulkuploadrequest/:id`, (c) => c.json({ status: 'COMPLETED' }));

function recommended(c: C, shop: Shop) {
  const rows = catalogue.libraryRows(shop).filter(matching(c));
  const onlyOwn = c.req.query('addedProductOnly') === 'true';
  return rows.filter(({ alreadyMapped }) => alreadyMapped || !onlyOwn);
}

const inCategory = (id: string | undefined) => (row: { primaryCategories: string[] }) =>
  !id || row.primaryCategories.some((name) => categoryId(name) === id);

catalogueApi.get(`${MAIN}/recommendedcategory/`, (c) => {
  const rows = recommended(c, queriedShop(c));
  const names = [...new Set(rows.flatMap(({ primaryCategories }) => primaryCategories))];
  const categories = names.map((displayName) => {
    const own = rows.filter(inCategory(categoryId(displayName)));
    return { categoryId: categoryId(displayName), displayName, image: own[0]?.imageUrl, count: own.length };
  });
  return c.json({ categories });
});

catalogueApi.get(`${MAIN}/recommendedcategory/:id`, (c) => {
  const products = recommended(c, queriedShop(c)).filter(inCategory(c.req.param('id')));
  const part = {
    categoryId: c.req.param('id'),
    displayName: products[0]?.primaryCategories[0],
    productCount: products.length,
    addedProductCount: products.filter(({ alreadyMapped }) => alreadyMapped).length,
    products: products.slice(0, 3),
  };
  return c.json({ results: products.length ? [part] : [] });
});

catalogueApi.get('/search/recommendedproduct', (c) => {
  const rows = recommended(c, queriedShop(c)).filter(inCategory(c.req.query('categoryId')));
  const addedProductCount = rows.filter(({ alreadyMapped }) => alreadyMapped).length;
  return c.json({ ...pageByNext(c, rows), count: rows.length, addedProductCount });
});

/** Prices that are lower elsewhere in the neighbourhood. */
function priceSuggestions(shop: Shop) {
  return onSale(shop)
    .filter(
      (product, index) => index % SUGGESTION_EVERY === 1 && !answeredOf(shop).has(product.libraryProductId),
    )
    .map((product) => ({
      ...product,
      currentSellingPrice: product.sellingPrice,
      sellingPrice: Math.ceil(product.sellingPrice * 0.95),
      variants: product.variants.map((pack) => ({
        ...pack,
        currentSellingPrice: pack.sellingPrice,
        sellingPrice: Math.ceil(pack.sellingPrice * 0.95),
      })),
    }));
}

function productSuggestions(shop: Shop) {
  return catalogue
    .libraryFor(shop)
    .filter(({ libraryProductId }) => !answeredOf(shop).has(libraryProductId))
    .map((product) => ({ ...catalogue.libraryRow(shop, product), id: product.libraryProductId }));
}

catalogueApi.get(`${MAIN}/productpricerecommendation/`, (c) =>
  c.json(pageByOffset(c, priceSuggestions(queriedShop(c)))),
);
catalogueApi.get(`${MAIN}/productrecommendation/`, (c) =>
  c.json(pageByOffset(c, productSuggestions(queriedShop(c)))),
);

catalogueApi.patch(`${MAIN}/productpricerecommendation/`, (c) => {
  const shop = queriedShop(c);
  for (const { id, sellingPrice, variants, libraryProductId } of priceSuggestions(shop)) {
    catalogue.changeProduct(shop, id, variants.length ? variants : [{ id, sellingPrice }]);
    answeredOf(shop).add(libraryProductId);
  }
  return c.json({ status: true });
});

catalogueApi.patch(`${MAIN}/productrecommendation/`, (c) => {
  const shop = queriedShop(c);
  takeAll(shop, catalogue.libraryFor(shop));
  return c.json({ status: true });
});

catalogueApi.patch(`${MAIN}/catalogrecommendation/:id`, (c) => {
  answeredOf(sendingShop(c)).add(Number(c.req.param('id')));
  return c.json({ status: true });
});

catalogueApi.get(`${MAIN}/recommendationoverview/:code`, (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  return c.json({
    productRecommendationCount: productSuggestions(shop).length,
    priceRecommendationCount: priceSuggestions(shop).length,
  } satisfies RecommendationStats);
});

catalogueApi.get('/store/store-product-oos/:code', (c) => {
  const missing = onSale(shopFrom(c, c.req.param('code'))).filter(({ inStock }) => !inStock);
  const products = missing.map((product) => ({ ...product, primaryCategoryId: OUT_OF_STOCK }));
  return c.json({
    data: { products: pageByNext(c, products).data, out_of_stock_count: missing.length },
  } satisfies Data<OutOfStockProducts>);
});

catalogueApi.patch('/store/store-product-oos/:code', (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  for (const id of listIn<number>(c, 'productIds')) {
    const product = catalogue.findProduct(shop, Number(id));
    const packs = catalogue.packsOf(product).filter((pack) => pack.id === Number(id));
    catalogue.changeProduct(
      shop,
      product.id,
      packs.map((pack) => ({ id: pack.id, inStock: false })),
    );
  }
  return c.json({ data: { message: 'Marked out of stock' } });
});

catalogueApi.get('/store/store-catalogue-product/:code', (c) => {
  const wanted = c.req.query('selectedCategory');
  const products = onSale(shopFrom(c, c.req.param('code'))).filter(
    ({ primaryCategoryId }) => !wanted || primaryCategoryId === wanted,
  );
  return c.json({ data: { count: products.length, products } });
});

catalogueApi.get('/store/store-catalogue-category/:code', (c) => {
  const categories = categoriesOf(onSale(shopFrom(c, c.req.param('code'))));
  return c.json({ data: { categories: categories.map((category) => ({ ...category, children: [] })) } });
});

catalogueApi.get(`${MAIN}/retailercataloguingjob/:code`, (c) => {
  const categoryDiscounts = discountsOf(shopFrom(c, c.req.param('code')));
  const discount = categoryDiscounts[c.req.query('primaryCategoryCode') ?? ''];
  const subCategories = discount
    ? { [c.req.query('primaryCategoryCode') ?? '']: { discount_amount: discount, status: 'COMPLETED' } }
    : {};
  return c.json({
    SUB_CATEGORY_DISCOUNT_ADD: {
      message: '',
      overall_status: discount ? 'COMPLETED' : 'NOT_CREATED_YET',
      subCategories,
    },
    SUB_CATEGORY_PRODUCT_DELETE: { subCategories: {} },
  });
});

catalogueApi.post(`${MAIN}/retailercataloguingjob/`, (c) => {
  const shop = sendingShop(c);
  const { action } = c.get('body');
  for (const { categoryCode, discountAmount } of rowsIn<{ categoryCode: string; discountAmount?: number }>(
    c,
    'body',
  )) {
    const products = shop.products.filter(({ primaryCategoryId }) => primaryCategoryId === categoryCode);
    if (products.length === 0) throw new Refusal(400, 'Your shop has no products in this category');
    if (action === 'SUB_CATEGORY_PRODUCT_DELETE') {
      catalogue.removeProducts(
        shop,
        products.map(({ id }) => id),
      );
      continue;
    }
    const discount = Number(discountAmount);
    if (!(discount > 0 && discount <= 50)) throw new Refusal(400, 'A discount is at most 50%');
    discountsOf(shop)[categoryCode] = discount;
    const reduced = (mrp: number) => Math.ceil(mrp * (1 - discount / 100));
    for (const product of products) {
      const packs = catalogue.packsOf(product);
      catalogue.changeProduct(
        shop,
        product.id,
        packs.map(({ id, mrp }) => ({ id, sellingPrice: reduced(mrp) })),
      );
    }
  }
  return c.json({ status: 'PENDING' });
});

catalogueApi.get('/store/store-catalogue-nudge/:code', (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  const { products } = shop;
  const categories = [...new Set(products.map(({ primaryCategory }) => primaryCategory))].map((name) => {
    const inCategory = products.filter(({ primaryCategory }) => primaryCategory === name);
    return { categoryCode: inCategory[0]?.primaryCategoryId ?? '', name, count: inCategory.length };
  });
  const data = {
    isSmartCatalogue: true,
    totalPriceUpdatedNumber: products.length,
    priceUpdateDays: 7,
    lastUpdatedDate: daysAgo(40),
    showMessage: products.length > 0,
    showDetailNudge: true,
    categories,
    ...catalogueSyncOf(shop),
  } satisfies CatalogueSyncMeta;
  return c.json({ data });
});

catalogueApi.post(`${MAIN}/productexports/`, async (c) => {
  await readFile(c, 'file', /./);
  shopFrom(c, String((await c.req.parseBody()).storeId ?? ''));
  return c.json({ status: 'PENDING' });
});
