import type { Order, OrderItem, OrderItemTag, PickedProduct } from '@/core/api/types/orders';
import {
  addNewProduct,
  changesOf,
  draftOf,
  handleReplaceProduct,
  isPartOfReplacement,
  lineKeys,
  modificationOf,
  mostPiecesOf,
  type OrderDraft,
  replacedProductsId,
  updateCustomOrderItemQty,
  updateOrderItemQty,
  updateProductPrice,
} from './orderLines';

const atta: OrderItem = {
  retailerProductId: 1,
  libraryProductId: 101,
  quantity: 2,
  sellingPrice: 50,
  mrp: 60,
};
const salt: OrderItem = { retailerProductId: 2, libraryProductId: 102, quantity: 1, sellingPrice: 20 };
const soap: OrderItem = { retailerProductId: 3, libraryProductId: 103, quantity: 4, sellingPrice: 12.5 };
const freeSoap: OrderItem = { ...soap, quantity: 1, sellingPrice: 0, freeItem: true };
const order: Order = {
  orderId: 7,
  status: 'PENDING',
  retailer_products: [atta, salt, soap, freeSoap],
  custom_products: [],
};
const written = { retailerProductId: 9, name: 'Loose jaggery', quantity: 1 };
const picked = (id: number): PickedProduct => ({
  retailerProductId: id,
  libraryProductId: 100 + id,
  name: `Product ${id}`,
  sellingPrice: 30,
  unit: 500,
  uom: 'GMs',
});

type Edit = (draft: OrderDraft) => OrderDraft;
const quantity =
  (position: number, count: number): Edit =>
  (draft) =>
    updateOrderItemQty(draft, order, position, count);
const price =
  (position: number, amount: number): Edit =>
  (draft) =>
    updateProductPrice(draft, order, position, amount);
const replace =
  (position: number, id: number): Edit =>
  (draft) =>
    handleReplaceProduct(draft, position, picked(id));
const add =
  (id: number): Edit =>
  (draft) =>
    addNewProduct(draft, picked(id));
const after = (edits: Edit[], from = order) => edits.reduce((draft, edit) => edit(draft), draftOf(from));

test.each<[string, Edit[], [number, number | undefined, OrderItemTag]]>([
  ['one piece more', [quantity(0, 3)], [3, 50, 'QUANTITY_ALTERED']],
  ['and one less again', [quantity(0, 3), quantity(0, 2)], [2, 50, 'UNALTERED']],
  ['a price', [price(0, 45)], [2, 45, 'PRICE_ALTERED']],
  ['a price, then pieces', [price(0, 45), quantity(0, 3)], [3, 45, 'PRICE_ALTERED']],
  ['pieces, then the same price saved again', [quantity(0, 3), price(0, 50)], [3, 50, 'QUANTITY_ALTERED']],
  ['removed with a changed price', [price(0, 45), quantity(0, 0)], [0, 50, 'MARKED_UNSERVICEABLE']],
  ['removed and added back', [quantity(0, 0), quantity(0, 1)], [1, 50, 'QUANTITY_ALTERED']],
])('%s', (_, edits, [pieces, amount, tag]) => {
  expect(after(edits).orderItems[0]).toEqual({ ...atta, quantity: pieces, sellingPrice: amount, tag });
});

test('a replacement stands after its line, and the lines below keep their own prices', () => {
  const draft = after([replace(0, 11), replace(3, 12), price(4, 35), quantity(2, 0), quantity(2, 1)]);
  expect(draft.orderItems.map((line) => [line.retailerProductId, line.quantity, line.sellingPrice])).toEqual([
    [1, 0, 50],
    [11, 2, 30],
    [2, 1, 20],
    [3, 0, 12.5],
    [12, 4, 35],
    [3, 1, 0],
  ]);
  expect(draft.orderItems.map((_, position) => isPartOfReplacement(draft, position))).toEqual([
    true,
    true,
    false,
    true,
    true,
    false,
  ]);
  expect(replacedProductsId(draft)).toEqual([
    { originalId: 101, replaceId: 111 },
    { originalId: 103, replaceId: 112 },
  ]);
  expect(modificationOf(draft).retailerProducts.map((line) => line.oldRetailerProductId)).toEqual([
    undefined,
    1,
    undefined,
    undefined,
    3,
    undefined,
  ]);
});

test('a replaced line that is added back is as it was ordered, and its replacement is gone', () => {
  const draft = after([quantity(0, 5), replace(0, 11), price(1, 35), quantity(0, 1)]);
  expect(draft.orderItems).toEqual(order.retailer_products);
  expect(changesOf(order, draft).needsApproval).toBe(false);
});

test('a line and its replacement can have ten pieces, or as many as were ordered', () => {
  const large: Order = { ...order, retailer_products: [atta, { ...salt, quantity: 25 }] };
  const draft = after([replace(1, 11), quantity(2, 24)], large);
  expect([0, 1, 2].map((position) => mostPiecesOf(large, draft, position))).toEqual([10, 25, 25]);
});

test('two lines of one product each keep their own price and quantity', () => {
  const twice: Order = { ...order, retailer_products: [atta, { ...atta, quantity: 1, sellingPrice: 55 }] };
  const removed = updateOrderItemQty(after([replace(0, 11)], twice), twice, 2, 0);
  const draft = updateOrderItemQty(removed, twice, 2, 1);
  expect(draft.orderItems[2]).toMatchObject({ quantity: 1, sellingPrice: 55, tag: 'UNALTERED' });
  expect(new Set(lineKeys(draft.orderItems)).size).toBe(3);
});

test('added products: one line each, up to ten pieces, gone at 0', () => {
  const eleven = Array.from({ length: 11 }, () => add(11));
  const draft = after([...eleven, add(12)]);
  expect(draft.newlyAddedProducts).toMatchObject([
    { retailerProductId: 11, quantity: 10, measurement: { value: 500, unit: 'g' } },
    { retailerProductId: 12, quantity: 1 },
  ]);
  const { newlyAddedProducts } = updateOrderItemQty(draft, order, 0, 0, true);
  expect(newlyAddedProducts.map((line) => line.retailerProductId)).toEqual([12]);
});

const removeAll = [0, 1, 2, 3].map((position) => quantity(position, 0));
const accepted: Order = {
  ...order,
  status: 'READY TO SHIP',
  retailer_products: [
    { ...atta, tag: 'QUANTITY_ALTERED' },
    { ...salt, quantity: 0, tag: 'MARKED_UNSERVICEABLE' },
  ],
};
const withItem: Order = { ...order, custom_products: [written] };

test.each<[string, Order, Edit[], Partial<ReturnType<typeof changesOf>>]>([
  [
    'untouched',
    order,
    [],
    { hasLineChanges: false, hasChanges: false, allLinesRemoved: false, needsApproval: false },
  ],
  ['changed and changed back', order, [quantity(0, 3), quantity(0, 2)], { needsApproval: false }],
  [
    'a line removed',
    order,
    [quantity(1, 0)],
    { hasChanges: false, needsApproval: true, allLinesRemoved: false },
  ],
  ['all lines removed', order, removeAll, { hasChanges: false, allLinesRemoved: true }],
  [
    'all removed but the free sample',
    order,
    removeAll.slice(0, 3),
    { needsApproval: true, allLinesRemoved: true },
  ],
  [
    'nothing but a free sample from the start',
    { ...order, retailer_products: [freeSoap] },
    [],
    { needsApproval: false, allLinesRemoved: false },
  ],
  [
    'all removed, one added',
    order,
    [...removeAll, add(11)],
    { hasLineChanges: true, allLinesRemoved: false },
  ],
  [
    'changes of an earlier visit',
    accepted,
    [],
    { hasChanges: false, needsApproval: false, allLinesRemoved: false },
  ],
  ['lines sent as null', { ...order, retailer_products: null }, [], { hasLineChanges: false }],
  ['a new order with a written item', withItem, [], { hasLineChanges: false, hasChanges: true }],
  ['the same order, accepted', { ...withItem, status: 'READY TO SHIP' }, [], { needsApproval: false }],
])('changes: %s', (_, from, edits, expected) => {
  expect(changesOf(from, after(edits, from))).toMatchObject(expected);
});

test('a written item is sent with the price that the retailer gave it', () => {
  const draft = updateCustomOrderItemQty(draftOf(withItem), 0, 3);
  expect(modificationOf(draft).customRetailerProducts).toEqual([
    { customProductId: 9, quantity: 3, sellingPrice: undefined },
  ]);
});

test('a replacement of an earlier visit is no change, so that its order can be dispatched', () => {
  const replacement = { ...salt, oldRetailerProductId: 1, tag: 'PRODUCT_REPLACED' } as const;
  const agreed: Order = { ...order, status: 'READY TO SHIP', retailer_products: [soap, replacement] };
  expect(changesOf(agreed, draftOf(agreed)).needsApproval).toBe(false);
  expect(replacedProductsId(draftOf(agreed))).toEqual([]);
});
