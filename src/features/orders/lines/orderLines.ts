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

/** What the stepper of a line reaches. */
export const MOST_PIECES = 10;

/** The lines as the retailer has them on the page. Nothing of it is sent before the order is submitted. */
export interface OrderDraft {
  orderItems: OrderItem[];
  /** Products that the retailer added. */
  newlyAddedProducts: OrderItem[];
  customOrderItems: CustomOrderItem[];
}

export const draftOf = (order: Order): OrderDraft => ({
  // A replacement that the server has already is a line like any other.
  orderItems: (order.retailer_products ?? []).map(({ oldRetailerProductId: _, ...line }) => line),
  newlyAddedProducts: [],
  customOrderItems: order.custom_products ?? [],
});

/** A key for each line. Several may be of one product: a free sample, a replacement, a piece added later. */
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

const isRemoved = (line: OrderItem) => line.quantity === 0 || line.tag === 'MARKED_UNSERVICEABLE';

/** For each line the one that the order came with; none for a replacement. */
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

/** 0 removes the line, and gives it back the price that the order came with. */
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

/** A product that was added before gets one more piece, not a second line. */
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

/** Removes the line and puts as many pieces of the product right after it. */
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

/** Whether the line replaces another or is replaced: it can be neither removed nor replaced again. */
export const isPartOfReplacement = ({ orderItems }: OrderDraft, position: number) =>
  Boolean(orderItems[position]?.oldRetailerProductId || orderItems[position + 1]?.oldRetailerProductId);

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

/** What the retailer has changed since the order came, whatever was changed in it before. */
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
  // Written items can't be accepted as they are: the customer has to see their prices first.
  const hasCustomItems = isNewOrder(order)
    ? customOrderItems.length > 0
    : customOrderItems.some((item, index) => {
        const loaded = order.custom_products?.[index];
        return item.quantity !== loaded?.quantity || item.sellingPrice !== loaded?.sellingPrice;
      });
  const hasChanges = hasLineChanges || hasCustomItems;
  const allLinesRemoved =
    newlyAddedProducts.length === 0 &&
    orderItems.every(isRemoved) &&
    customOrderItems.every((item) => item.quantity === 0);
  return {
    hasLineChanges,
    /** Lines that only were removed are no change in this sense. */
    hasChanges,
    /** Nothing is left to deliver: the order can only be rejected. */
    allLinesRemoved,
    /** The order goes to the customer for approval. Without it, it is taken as it came. */
    needsApproval: hasChanges || hasRemovedLines,
  };
}

/** Whether a written item that the customer is to get has no price yet. */
export const hasUnpricedItems = ({ customOrderItems }: OrderDraft) =>
  customOrderItems.some((item) => item.quantity > 0 && !item.sellingPrice);

/** Every line goes along, changed or not. */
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
