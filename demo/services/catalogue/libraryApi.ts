/*
 * Lets a shop browse the shared library and add products from it or remove them. The reading
 * routes start in libraryAskedFor, which finds the shop, filters the library by the request and
 * returns helpers that share one view of what the shop carries. They then group or page the
 * products and turn them into rows with libraryRow. The writing routes take the shop from
 * sendingShop and leave the change to the catalogue functions, so the library itself stays as it
 * is.
 */
import { Hono } from 'hono';
import type {
  LibraryProduct,
  LibraryProductVariant,
  RecommendedCategoryList,
  RecommendedCategoryOverview,
  RecommendedProductsPage,
} from '@/core/api/types/catalogue';
import type { MonolithPage } from '@/core/api/types/pages';
import {
  type Demo,
  type DemoContext,
  MAIN,
  pageByNext,
  pageByOffset,
  queriedShop,
  sendingShop,
} from '../../http/context';
import { Refusal } from '../../http/refusals';
import { addPacks, type Carried, carriedBy, ownOf, removePacks, takeAll } from './catalogue';
import { byCategory, bySubCategory, categoryPicture, isIn } from './categories';
import { libraries, type Product, type ProductVariant } from './products';
import { DONE, FIRST_FEW, idsIn, matching, rowsIn } from './requests';

/** The marketplace's library, from which a shop picks its products. */
export const libraryApi = new Hono<Demo>();

/** A library product as the shop sees it. Packs that the shop already sells have the shop's prices. */
export function libraryRow(carried: Carried, product: Product): LibraryProduct {
  // Serves the product and its variants alike, because a product has the fields of its first pack.
  const row = (pack: ProductVariant): LibraryProductVariant => {
    const { id, unit, uom, mrpApplicable } = pack;
    // Both prices come from the same pack, either the shop's or the library's. Unit and uom stay
    // those of the library.
    const { mrp, sellingPrice } = carried.get(id)?.pack ?? pack;
    return { id, unit, uom, mrp, mrpApplicable, sellingPrice, alreadyMapped: carried.has(id) };
  };
  return {
    ...row(product),
    displayName: product.displayName,
    imageUrl: product.imageUrl,
    primaryCategories: [product.primaryCategory],
    variants: product.variants.map(row),
  };
}

/** The library for the shop in the request: all products, or only those that the shop has added. */
function libraryAskedFor(c: DemoContext) {
  const shop = queriedShop(c);
  const carried = carriedBy(shop);
  const isAdded = (product: Product) => Boolean(ownOf(carried, product));
  const isAddedOnly = c.req.query('addedProductOnly') === 'true';
  // The filters build new arrays, so the library that all shops share keeps its order.
  return {
    isAddedOnly,
    products: libraries[shop.kind].all.filter(matching(c)).filter((each) => !isAddedOnly || isAdded(each)),
    countAdded: (products: Product[]) => products.filter(isAdded).length,
    rowsOf: (products: Product[]) => products.map((product) => libraryRow(carried, product)),
  };
}

libraryApi.get(`${MAIN}/libraryproductvariant/`, (c) => {
  const { products, rowsOf } = libraryAskedFor(c);
  // Paging comes before rowsOf, so rows are built only for the products of this page.
  const { count, results } = pageByOffset(c, products);
  return c.json({ count, results: rowsOf(results) } satisfies MonolithPage<LibraryProduct>);
});

libraryApi.get(`${MAIN}/recommendedcategory/`, (c) => {
  const library = libraryAskedFor(c);
  // The count is what the shop can still add: 12 products of which 5 are added give 7. With
  // addedProductOnly the list holds only added products, and subtracting them would give 0.
  const categories = byCategory(library.products).map(({ categoryId, displayName, products }) => ({
    categoryId,
    displayName,
    image: categoryPicture(categoryId),
    count: products.length - (library.isAddedOnly ? 0 : library.countAdded(products)),
  }));
  return c.json({ categories } satisfies RecommendedCategoryList);
});

libraryApi.get(`${MAIN}/recommendedcategory/:id`, (c) => {
  const { products, countAdded, rowsOf } = libraryAskedFor(c);
  // The added products are counted over the whole sub-category, though only the first three are
  // sent.
  const results = bySubCategory(c.req.param('id'), products).map((part) => ({
    ...part,
    addedProductCount: countAdded(part.products),
    products: rowsOf(part.products.slice(0, FIRST_FEW)),
  }));
  return c.json({ results } satisfies RecommendedCategoryOverview);
});

libraryApi.get('/search/recommendedproduct', (c) => {
  const { products, countAdded, rowsOf } = libraryAskedFor(c);
  const categoryId = c.req.query('categoryId');
  const found = categoryId ? products.filter(isIn(categoryId)) : products;
  const { data, next } = pageByNext(c, found);
  // Counted before paging, so the numbers cover the whole search and not one page.
  const counts = { count: found.length, addedProductCount: countAdded(found) };
  return c.json({ data: rowsOf(data), next, ...counts } satisfies RecommendedProductsPage);
});

libraryApi.post(`${MAIN}/bulkadd/product/`, (c) => {
  addPacks(sendingShop(c), rowsIn(c, 'products'));
  return c.json(DONE);
});

libraryApi.post(`${MAIN}/bulkremove/product/`, (c) => {
  removePacks(sendingShop(c), idsIn(c, 'products'));
  return c.json(DONE);
});

libraryApi.post(`${MAIN}/bulkadd/category/`, (c) => {
  const shop = sendingShop(c);
  const { categoryId } = c.get('body');
  const products = libraries[shop.kind].all.filter(isIn(String(categoryId)));
  // Refused before takeAll, so an unknown category changes nothing in the shop.
  if (products.length === 0) throw new Refusal(400, `There is no category ${categoryId}`);
  takeAll(shop, products, 'mrp');
  return c.json(DONE);
});
