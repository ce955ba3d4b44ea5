import type { StoreProduct } from '@/core/api/types/catalogue';
import { logout } from '@/core/state/actions';
import { stateStore } from '@/core/state/store';
import { changeInTurn } from './changesInTurn';
import { withPatches } from './withPatches';

const settled = () => new Promise((resolve) => setTimeout(resolve));

test('the changes of a pack wait for each other, and none that waits is sent after a sign-out', async () => {
  const sent: string[] = [];
  const answers: (() => void)[] = [];
  const change = (id: number, what: string) =>
    void changeInTurn([{ id, inStock: true }], () => {
      sent.push(what);
      return new Promise<void>((resolve) => answers.push(resolve));
    });
  change(1, 'first');
  change(1, 'second');
  change(1, 'third');
  change(2, 'of another product');
  await settled();
  expect(sent).toEqual(['first', 'of another product']);

  answers[0]?.();
  await settled();
  stateStore.dispatch(logout());
  answers[2]?.();
  await settled();
  expect(sent).toEqual(['first', 'of another product', 'second']);
});

const pack = (id: number, sellingPrice: number, inStock: boolean) => ({
  id,
  mrp: 100,
  sellingPrice,
  inStock,
});
const atta = { ...pack(1, 90, true), displayName: 'Atta', variants: [pack(1, 90, true), pack(2, 180, true)] };
const ofForm = {
  name: 'Chakki Atta',
  imageUrl: '',
  ingredientType: 'VEG',
  category: 7,
  unit: 5,
  unitOfMeasurement: 'KGs',
} as const;

test.each([
  [
    'switched off, then repriced',
    [
      { id: 1, inStock: false },
      { id: 2, inStock: false },
      { id: 2, inStock: false, mrp: 100, sellingPrice: 80 },
    ],
    { inStock: false, variants: [pack(1, 90, false), pack(2, 80, false)] },
  ],
  [
    'renamed, with a pack less',
    [
      { ...ofForm, ...pack(1, 95, true), deleted: false },
      { ...ofForm, ...pack(2, 180, true), deleted: true },
    ],
    { displayName: 'Chakki Atta', inStock: true, variants: [{ ...pack(1, 95, true), unit: 5, uom: 'KGs' }] },
  ],
  ['of another product', [{ id: 3, inStock: false }], atta],
])('a product shows what was asked for: %s', (_, patches, shown) => {
  expect(withPatches(atta as StoreProduct, patches)).toMatchObject(shown);
});
