import type {
  CustomOrderItem,
  ModifyOrderBody,
  Order,
  OrderItem,
  OrderItemTag,
  PickedProduct,
  ReplacementPair,
} from '@/core/api/types/orders';
import { unitsMap } from '@/core/constants/units';
import { isNewOrder } from '../orderStatus';

/** The highest quantity of a line. */
export const MOST_PIECES = 10;

/** The lines with the retailer's changes. They are sent when the retailer submits the order. */
export interface OrderDraft {
  orderItems: OrderItem[];
  /** Products that the retailer has added. */
  newlyAddedProducts: OrderItem[];
  customOrderItems: CustomOrderItem[];
}

export const draftOf = (order: Order): OrderDraft => ({
  // Once the server has a replacement, it is an ordinary line.
  orderItems: (order.retailer_products ?? []).map(({ oldRetailerProductId: _, ...line }) => line),
  newlyAddedProducts: [],
  customOrderItems: order.custom_products ?? [],
});

/**
 * A unique key for each line. Several lines can have the same product, such as a free sample or a
 * replacement.
 */
export function lineKeys(lines: OrderItem[]): string[] {
  const names = lines.map(
    ({ retailerProductId, freeItem, oldRetailerProductId }) =>
      `${retailerProductId} ${freeItem ?? false} ${oldRetailerProductId ?? 0}`,
  );
  return names.map((name, position) => {
    const before = names.slice(0, position).filter((other) => other === name);
    return `${name} ${before.length}`;
  });
}

/** A free sample or a flash-sale line. The shop can neither change nor remove it. */
export const isGiven = ({ freeItem, isFlashSaleProduct }: OrderItem) =>
  Boolean(freeItem || isFlashSaleProduct);

const isRemoved = (line: OrderItem) => line.quantity === 0 || line.tag === 'MARKED_UNSERVICEABLE';

/** The loaded version of each line. A new replacement has none. */
function referencesOf(order: Order, lines: OrderItem[]) {
  const products = draftOf(order).orderItems;
  const loaded = lineKeys(products);
  return lineKeys(lines).map((key) => products[loaded.indexOf(key)]);
}

function tagOf(line: OrderItem, reference?: OrderItem): OrderItemTag {
  if (line.quantity === 0) return 'MARKED_UNSERVICEABLE';
  if (line.oldRetailerProductId) return 'PRODUCT_REPLACED';
  if (line.sellingPrice !== reference?.sellingPrice) return 'PRICE_ALTERED';
  return line.quantity === reference?.quantity ? 'UNALTERED' : 'QUANTITY_ALTERED';
}

const replaceAt = <T>(list: T[], position: number, change: (item: T) => T) =>
  list.map((item, index) => (index === position ? change(item) : item));

const isReplaced = ({ orderItems }: OrderDraft, position: number) =>
  Boolean(orderItems[position + 1]?.oldRetailerProductId);

/** The highest quantity of a line: 10 pieces, or as many as the customer has ordered. */
export function mostPiecesOf(order: Order, { orderItems }: OrderDraft, position: number): number {
  const ordered = orderItems[position]?.oldRetailerProductId ? position - 1 : position;
  return Math.max(MOST_PIECES, referencesOf(order, orderItems)[ordered]?.quantity ?? 0);
}

/**
 * Sets the quantity of a line. 0 removes the line and resets its price. A replaced line comes back as it was ordered,
 * and its replacement goes.
 */
export function updateOrderItemQty(
  draft: OrderDraft,
  order: Order,
  position: number,
  quantity: number,
  isNewlyAdded = false,
): OrderDraft {
  if (isNewlyAdded) {
    const products = replaceAt(draft.newlyAddedProducts, position, (line) => ({ ...line, quantity }));
    return { ...draft, newlyAddedProducts: products.filter((line) => line.quantity > 0) };
  }
  const reference = referencesOf(order, draft.orderItems)[position];
  if (reference && isReplaced(draft, position)) {
    const others = draft.orderItems.filter((_, index) => index !== position + 1);
    return { ...draft, orderItems: replaceAt(others, position, () => reference) };
  }
  const orderItems = replaceAt(draft.orderItems, position, (line) => {
    const sellingPrice = (quantity === 0 && reference?.sellingPrice) || line.sellingPrice;
    const changed = { ...line, quantity, sellingPrice };
    return { ...changed, tag: tagOf(changed, reference) };
  });
  return { ...draft, orderItems };
}

export const isAboveMrp = ({ mrp }: OrderItem, price: number) => Boolean(mrp) && price > Number(mrp);

export function updateProductPrice(
  draft: OrderDraft,
  order: Order,
  position: number,
  sellingPrice: number,
  isNewlyAdded = false,
): OrderDraft {
  if (isNewlyAdded) {
    const products = replaceAt(draft.newlyAddedProducts, position, (line) => ({ ...line, sellingPrice }));
    return { ...draft, newlyAddedProducts: products };
  }
  const reference = referencesOf(order, draft.orderItems)[position];
  const orderItems = replaceAt(draft.orderItems, position, (line) => {
    const changed = { ...line, sellingPrice };
    return { ...changed, tag: tagOf(changed, reference) };
  });
  return { ...draft, orderItems };
}

function lineOf(product: PickedProduct, quantity: number): OrderItem {
  const { retailerProductId, libraryProductId, name, displayName, mrp, sellingPrice, unit, uom } = product;
  return {
    retailerProductId,
    libraryProductId,
    name,
    displayName,
    image: product.image || product.imageUrl,
    measurement: unit && uom ? { value: Number(unit), unit: unitsMap[uom] ?? uom } : undefined,
    mrp,
    sellingPrice,
    quantity,
  };
}

/** Adds a product. If it was added before, its line gets one more piece. */
export function addNewProduct(draft: OrderDraft, product: PickedProduct): OrderDraft {
  const { newlyAddedProducts } = draft;
  const position = newlyAddedProducts.findIndex(
    (line) => line.retailerProductId === product.retailerProductId,
  );
  const addPiece = (line: OrderItem) => ({ ...line, quantity: Math.min(line.quantity + 1, MOST_PIECES) });
  return {
    ...draft,
    newlyAddedProducts:
      position === -1
        ? [...newlyAddedProducts, lineOf(product, 1)]
        : replaceAt(newlyAddedProducts, position, addPiece),
  };
}

/** Removes a line and inserts the same quantity of another product after it. */
export function handleReplaceProduct(
  draft: OrderDraft,
  position: number,
  product: PickedProduct,
): OrderDraft {
  const orderItems = draft.orderItems.flatMap((line, index): OrderItem[] => {
    if (index !== position) return [line];
    const replacement = lineOf(product, line.quantity || 1);
    return [
      { ...line, quantity: 0, tag: 'MARKED_UNSERVICEABLE' },
      { ...replacement, oldRetailerProductId: line.retailerProductId, tag: 'PRODUCT_REPLACED' },
    ];
  });
  return { ...draft, orderItems };
}

/** Whether the line is part of a replacement. Then it can't be removed or replaced again. */
export const isPartOfReplacement = (draft: OrderDraft, position: number) =>
  Boolean(draft.orderItems[position]?.oldRetailerProductId) || isReplaced(draft, position);

export const replacedProductsId = ({ orderItems }: OrderDraft): ReplacementPair[] =>
  orderItems.flatMap((line, index) => {
    const originalId = orderItems[index - 1]?.libraryProductId;
    const replaceId = line.libraryProductId;
    return line.oldRetailerProductId && originalId && replaceId ? [{ originalId, replaceId }] : [];
  });

export const updateCustomOrderItemQty = (draft: OrderDraft, position: number, quantity: number) => ({
  ...draft,
  customOrderItems: replaceAt(draft.customOrderItems, position, (item) => ({ ...item, quantity })),
});

export const updateCustomProduct = (draft: OrderDraft, item: CustomOrderItem) => ({
  ...draft,
  customOrderItems: draft.customOrderItems.map((each) =>
    each.retailerProductId === item.retailerProductId ? item : each,
  ),
});

/** Whether there is anything to deliver besides free samples and the like, which the shop can't remove. */
export const hasGoods = ({ orderItems, newlyAddedProducts, customOrderItems }: OrderDraft) =>
  newlyAddedProducts.length > 0 ||
  orderItems.some((line) => !isRemoved(line) && !isGiven(line)) ||
  customOrderItems.some((item) => item.quantity > 0);

/** The retailer's changes since the order was loaded. Earlier changes don't count. */
export function changesOf(order: Order, draft: OrderDraft) {
  const { orderItems, newlyAddedProducts, customOrderItems } = draft;
  const references = referencesOf(order, orderItems);
  const hasLineChanges =
    newlyAddedProducts.length > 0 ||
    orderItems.some((line, index) => !isRemoved(line) && tagOf(line, references[index]) !== 'UNALTERED');
  const hasRemovedLines = orderItems.some((line, index) => {
    const reference = references[index];
    return isRemoved(line) && reference && !isRemoved(reference);
  });
  // A new order with custom items always counts as changed, since the customer has to approve their prices.
  const hasCustomItems = isNewOrder(order)
    ? customOrderItems.length > 0
    : customOrderItems.some((item, index) => {
        const loaded = order.custom_products?.[index];
        return item.quantity !== loaded?.quantity || item.sellingPrice !== loaded?.sellingPrice;
      });
  const hasChanges = hasLineChanges || hasCustomItems;
  const allLinesRemoved = !hasGoods(draft) && (hasGoods(draftOf(order)) || orderItems.every(isRemoved));
  return {
    hasLineChanges,
    /** Whether there are changes other than removed lines. */
    hasChanges,
    /** Whether nothing to deliver is left, so that the order can only be rejected. */
    allLinesRemoved,
    /** Whether the customer has to approve the order. Otherwise the shop accepts it unchanged. */
    needsApproval: hasChanges || hasRemovedLines,
  };
}

/** Whether a custom item that will be delivered has no price yet. */
export const hasUnpricedItems = ({ customOrderItems }: OrderDraft) =>
  customOrderItems.some((item) => item.quantity > 0 && !item.sellingPrice);

/** The request body for a modified order. It contains all lines, including unchanged ones. */
export function modificationOf({
  orderItems,
  newlyAddedProducts,
  customOrderItems,
}: OrderDraft): ModifyOrderBody {
  return {
    retailerProducts: [...orderItems, ...newlyAddedProducts].map(
      ({ retailerProductId, quantity, sellingPrice, oldRetailerProductId }) => ({
        retailerProductId,
        quantity,
        sellingPrice,
        oldRetailerProductId,
      }),
    ),
    customRetailerProducts: customOrderItems.map(({ retailerProductId, quantity, sellingPrice }) => ({
      customProductId: retailerProductId,
      quantity,
      sellingPrice,
    })),
  };
}
