import type { Order } from '@/core/api/types/orders';
import { updateOrderItemQty } from '../lines/orderLines';
import {
  draftIn,
  type OrderWork,
  orderOf,
  withItemPicture,
  withLoaded,
  withLook,
  withPartner,
} from './orderWork';

const order: Order = {
  orderId: 7,
  status: 'PENDING',
  retailer_products: [{ retailerProductId: 1, quantity: 2, sellingPrice: 50 }],
};
const edited: OrderWork = {
  order,
  edits: updateOrderItemQty(draftIn({ order, edits: null, dialog: null }), order, 0, 3),
  dialog: null,
};
const cancelled: Order = { ...order, status: 'CANCELLED' };
const changedAsAsked: Order = {
  ...order,
  status: 'IN MODIFICATION',
  retailer_products: draftIn(edited).orderItems,
};
const withCustomItem: Order = { ...order, custom_products: [{ retailerProductId: 9, quantity: 1 }] };

test.each<[string, OrderWork | null, Order, number | undefined, object | null]>([
  ['the first time', null, order, 2, null],
  ['again, with unsent changes', edited, { ...order, totalBill: 1 }, 3, null],
  ['changed on the server, with unsent changes', edited, cancelled, 2, { kind: 'order changed' }],
  ['with the changes whose answer got lost', edited, changedAsAsked, 3, { kind: 'customer approval' }],
  [
    'changed on the server, while a price is typed',
    { order, edits: null, dialog: { kind: 'price', position: 0, isNewlyAdded: false } },
    cancelled,
    2,
    { kind: 'order changed' },
  ],
  [
    'changed again before the retailer has read of the first change',
    { order, edits: null, dialog: { kind: 'order changed' } },
    cancelled,
    2,
    { kind: 'order changed' },
  ],
  ['changed on the server', { ...edited, edits: null }, cancelled, 2, null],
  ['with custom items', null, withCustomItem, 2, { kind: 'custom items' }],
  ['accepted, with custom items', null, { ...withCustomItem, status: 'READY TO SHIP' }, 2, null],
  [
    'while a dialog is open',
    { order: withCustomItem, edits: null, dialog: { kind: 'platform fee' } },
    withCustomItem,
    2,
    { kind: 'platform fee' },
  ],
])('loaded %s', (_, before, loaded, quantity, dialog) => {
  const work = withLoaded(before, loaded);
  expect(work.order).toBe(loaded);
  expect(work.dialog).toEqual(dialog);
  expect(draftIn(work).orderItems[0]?.quantity).toBe(quantity);
});

test('a picture is kept with its item, and is no unsent change', () => {
  const work = withItemPicture({ order: withCustomItem, edits: null, dialog: null }, 9, 'coconut.png');
  expect(draftIn(work).customOrderItems[0]?.url).toBe('coconut.png');
  expect(work.edits).toBeNull();
  expect(withItemPicture(edited, 9, 'coconut.png').edits?.customOrderItems).toEqual([]);
});

test('a voice note, which pauses for new instructions, plays on when its order was only looked at', () => {
  const heard = { ...order, specialInstructions: { VoiceData: 'note.wav' } };
  const looked = withLook({ ...edited, order: heard }, { ...structuredClone(heard), totalBill: 1 });
  expect(looked.order.totalBill).toBe(1);
  expect(looked.order.specialInstructions).toBe(heard.specialInstructions);
});

test('an order of the main service reads like any other', () => {
  const deliveryPartnerDetails = { status: 'SEARCHING_FOR_RIDER' } as const;
  const { retailer_products: orderItems, ...rest } = order;
  const answer = { ...rest, orderItems, customOrderItems: [], deliveryDetails: {}, deliveryPartnerDetails };
  const usual = orderOf(answer);
  expect(usual).toEqual({ ...order, custom_products: [], deliveryDetails: { deliveryPartnerDetails } });

  const response = { riderName: 'Santosh' };
  expect(withPartner(usual, { response }).deliveryDetails?.deliveryPartnerDetails).toEqual({
    status: 'SEARCHING_FOR_RIDER',
    response,
  });
});
