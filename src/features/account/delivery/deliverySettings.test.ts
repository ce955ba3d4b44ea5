import {
  checkSlabs,
  formOf,
  mayType,
  messagesAfterEdit,
  nextSlab,
  ownDeliveryFields,
  reachesFar,
  type SlabField,
} from './deliverySettings';

/** Builds slabs from texts such as "2.5 for 10": 2.5 km for ₹10. */
const slabs = (...texts: string[]) =>
  texts.map((text, index) => {
    const [radius = '', amount = ''] = text.split(' for ');
    return { id: String(index), radius, amount };
  });

test.each<[SlabField, string, string, boolean]>([
  ['radius', '.5', '', true],
  ['radius', '.', '', false],
  ['radius', '1234', '123', false],
  ['radius', '1.25', '1.2', false],
  ['radius', '1.25', '1.255', true],
  ['amount', '1.', '1', false],
])('a %s may become %j after %j: %s', (field, typed, before, isTaken) => {
  expect(mayType(field, typed, before)).toBe(isTaken);
});

test('radii go out in whole metres, and the free slab’s fee as it came', () => {
  const form = { ...formOf({ code: 7 }), deliveryRadii: slabs('.5 for 5', '4.1 for 010', '16.1 for 30') };
  expect(ownDeliveryFields(form)).toMatchObject({
    deliveryRadii: [
      { radius: 500, amount: 5 },
      { radius: 4100, amount: 10 },
      { radius: 16100, amount: 30 },
    ],
  });
});

test.each([
  ['0.5', '2.5', '10'],
  ['0.28 for 20', '2.28', '30'],
  ['999 for 995', '1001', '1005'],
])('around %s lies a slab of %s km for %s', (last, radius, amount) => {
  expect(nextSlab(slabs(last))).toMatchObject({ radius, amount });
});

test('far away begins at 6 km', () => {
  expect([reachesFar(slabs('1', '5.9')), reachesFar(slabs('1', '6'))]).toEqual([false, true]);
});

test.each<[string, string[], string, SlabField, string[]]>([
  ['a smaller free radius mends those around it', ['1', '2 for 0', '3 for 5'], '0', 'radius', ['1 amount']],
  [
    'an edited radius loses its message, mended or not',
    ['4', '1 for 0', '3 for 5'],
    '1',
    'radius',
    ['1 amount', '2 radius'],
  ],
  [
    'a fee takes only its own away, and adds none',
    ['4', '2 for 7', '3'],
    '1',
    'amount',
    ['1 radius', '2 radius'],
  ],
])('%s', (_, edited, id, field, left) => {
  const shown = checkSlabs(slabs('4', '2 for 0', '3 for 5')) ?? {};
  const messages = Object.entries(messagesAfterEdit(shown, slabs(...edited), id, field));
  expect(messages.flatMap(([slab, fields]) => Object.keys(fields).map((name) => `${slab} ${name}`))).toEqual(
    left,
  );
});
