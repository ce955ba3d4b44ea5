/*
 * Answers the requests about one shop's own products: category tiles, product lists, search,
 * edits, custom products and the out-of-stock list. A handler first finds its shop, for example
 * from the query, the sender, a code in the path or the product's id. Reading starts from the
 * products on sale, those out of stock or the shop's whole list, which is then grouped, filtered
 * or paged. The two patches of a single product share one path, which records the product for the
 * search before changing it.
 */
import { Hono } from 'hono';
import type { Data } from '@/core/api/services';
import {
  type CategoryOverview,
  OUT_OF_STOCK,
  type OutOfStockProducts,
  type StoreCategories,
  type StoreProduct,
  type StoreSearchProduct,
} from '@/core/api/types/catalogue';
import type { MonolithPage, SOAPage } from '@/core/api/types/pages';
import {
  type Demo,
  type DemoContext,
  lastNamedShop,
  MAIN,
  pageByNext,
  pageByOffset,
  queriedShop,
  sendingShop,
  shopFrom,
} from '../../http/context';
import type { Shop } from '../../worlds/world';
import {
  addVariants,
  changeProduct,
  findProduct,
  hasPack,
  onSale,
  outOfStock,
  submitCustomProduct,
} from './catalogue';
import {
  byCategory,
  bySubCategory,
  type Category,
  categoryPicture,
  categoryTree,
  isIn,
  tileOf,
} from './categories';
import { type Product, packsOf, productAsPack } from './products';
import { FIRST_FEW, idsIn, matching, rowsIn } from './requests';
import { asFound, keepForSearch } from './searchLag';

/** The shop's own products. */
export const catalogueApi = new Hono<Demo>();

const branchOf = ({ categoryId, displayName, children }: Category): StoreCategories['results'][number] => ({
  categoryId,
  displayName,
  image: categoryPicture(categoryId),
  children: children.map(branchOf),
});

/** Returns the whole category tree, starting with the shop's own kind, or the categories of a shop's products. */
catalogueApi.get(`${MAIN}/storecategory/`, (c) => {
  const { storeTypeId, storeId, addOutOfStock } = c.req.query();
  const shop = storeId ? queriedShop(c) : lastNamedShop(c);
  if (storeTypeId === '-1' || !shop) {
    // Without a shop no kind matches, so the tree keeps its own order. With a sweets shop, the
    // sweets categories come first, and the Set drops their second appearance when the whole tree
    // is appended.
    const suited = categoryTree.filter(({ kind }) => kind === shop?.kind);
    const results = [...new Set([...suited, ...categoryTree])].map(branchOf);
    return c.json({ results } satisfies StoreCategories);
  }
  const products = onSale(shop);
  const results = byCategory(products).map(tileOf);
  const productCount = outOfStock(shop).length;
  if (addOutOfStock === 'true' && productCount > 0) {
    results.push(tileOf({ categoryId: OUT_OF_STOCK, displayName: 'Out of stock', productCount }));
  }
  return c.json({ results, addedProductCount: products.length } satisfies StoreCategories);
});

catalogueApi.get(`${MAIN}/retailerproductoverview/:id`, (c) => {
  // Only the list of products is cut. The spread keeps productCount, so a shortened sub-category
  // still reports its full number.
  const results = bySubCategory(c.req.param('id'), onSale(queriedShop(c))).map((part) => ({
    ...part,
    products: part.products.slice(0, FIRST_FEW),
  }));
  return c.json({ count: results.length, results } satisfies CategoryOverview);
});

catalogueApi.get(`${MAIN}/retailerproductvariant/`, (c) => {
  const { categoryCode, status } = c.req.query();
  // Archived products appear only with status=ARCHIVED, and any other status counts as none. The
  // category code may be that of a category or of a sub-category.
  const products = queriedShop(c).products.filter(
    (product) =>
      (product.status === 'ARCHIVED') === (status === 'ARCHIVED') &&
      (!categoryCode || isIn(categoryCode)(product)),
  );
  return c.json(pageByOffset(c, products) satisfies MonolithPage<StoreProduct>);
});

function patched(c: DemoContext, shop: Shop): Product {
  const id = Number(c.req.param('id'));
  // This must come before the change, because the search may go on finding the product as it was.
  // The lookup needs the id to be known to this shop.
  keepForSearch(shop, findProduct(shop, id));
  return c.get('body').action === 'ADD_VARIANT'
    ? addVariants(shop, id, rowsIn(c, 'products'))
    : changeProduct(shop, id, rowsIn(c, 'products'));
}

catalogueApi.patch(`${MAIN}/retailerproductvariant/:id`, (c) =>
  c.json(patched(c, queriedShop(c)) satisfies StoreProduct),
);

/** The request doesn't name a shop, so the shop is found by the product's id. */
catalogueApi.patch('/search/retailerproductvariant/:id', async (c, next) => {
  const owner = c
    .get('world')
    .shops.find(({ products }) => products.some(hasPack(Number(c.req.param('id')))));
  // A combo has a product id too. The offers service handles its requests.
  if (!owner) return next();
  return c.json({ data: patched(c, owner) } satisfies Data<StoreProduct>);
});

catalogueApi.get('/search/retailerproductvariant', (c) => {
  const shop = queriedShop(c);
  const { status, inStock, mappingOnly } = c.req.query();
  const isOffered = (pack: { inStock: boolean }) => pack.inStock || inStock !== 'true';
  // Products are chosen by their present state and then replaced by what the search finds for
  // them, so the filters and the paging below work on the found version, not on the current one.
  const found = (status === 'ALL' ? shop.products : onSale(shop))
    .map(asFound(shop))
    .filter((product) => isOffered(product) && !(mappingOnly === 'true' && product.isCustomProduct))
    .filter(matching(c));
  const page = pageByNext(c, found);
  const data = page.data.map((product) => ({
    ...product,
    name: product.displayName,
    image: product.imageUrl,
    retailerProductId: product.id,
    inVoluntary: true,
    variants: product.variants.filter(isOffered).map((pack) => ({ ...pack, retailerProductId: pack.id })),
  }));
  return c.json({ ...page, data } satisfies SOAPage<StoreSearchProduct>);
});

catalogueApi.post('/search/retailerproductvariant', (c) =>
  c.json({ data: submitCustomProduct(sendingShop(c), c.get('body')) } satisfies Data<StoreProduct>),
);

/** Returns a product for an offer, by the library id or the shop's id of a pack, or null if it isn't in stock. */
catalogueApi.get(`${MAIN}/librarystoreproduct/:id`, (c) => {
  const id = Number(c.req.param('id'));
  const products = onSale(queriedShop(c));
  // The id is first tried as the shop's own pack id. If pack 812 has the library id 40, the lookup
  // goes on with 40. If no pack has the id, or the pack has no library id, the number itself is
  // used as the library id.
  const own = products.flatMap(packsOf).find((pack) => pack.id === id);
  const product = productAsPack(products, own?.libraryProductId ?? id);
  return c.json((product?.inStock ? product : null) satisfies StoreProduct | null);
});

catalogueApi.get('/store/store-product-oos/:code', (c) => {
  const missing = outOfStock(shopFrom(c, c.req.param('code')));
  // The copies carry the id of the out-of-stock tile instead of their real category, and the
  // shop's products keep theirs. The count below covers all missing products, not just this page.
  const products = pageByNext(c, missing).data.map((each) => ({ ...each, primaryCategoryId: OUT_OF_STOCK }));
  return c.json({
    data: { products, out_of_stock_count: missing.length },
  } satisfies Data<OutOfStockProducts>);
});

catalogueApi.patch('/store/store-product-oos/:code', (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  const ids = idsIn(c, 'productIds');
  // An unknown product is refused before any product is marked.
  for (const id of ids) findProduct(shop, id);
  for (const id of ids) changeProduct(shop, id, [{ id, inStock: false }]);
  return c.json({ data: { message: 'Marked out of stock' } });
});
