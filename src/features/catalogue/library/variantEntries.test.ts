import type { LibraryProduct, LibraryProductVariant } from '@/core/api/types/catalogue';
import {
  entriesToAdd,
  isTicked,
  mappingStatusOf,
  pricesOf,
  settled,
  toggled,
  typed,
  type VariantEntry,
  variantEntries,
} from './variantEntries';

const atta: LibraryProduct = { id: 1, displayName: 'Atta', mrp: 100, sellingPrice: 90, mrpApplicable: true };
const entryOf = (pack: Partial<LibraryProductVariant> = {}) =>
  variantEntries({ ...atta, ...pack })[0] as VariantEntry;
const carried = (id = 1) => entryOf({ id, alreadyMapped: true });

test.each([
  [{}, { id: 1, mrp: '100', sellingPrice: '90' }],
  [{ sellingPrice: 0 }, { id: 1, mrp: '100', sellingPrice: '100' }],
  [{ sellingPrice: null }, { id: 1, mrp: '100', sellingPrice: '100' }],
  [{ mrpApplicable: false }, { id: 1, mrp: '90', sellingPrice: '90' }],
])('a product without variants, with %j, is sent as %j', (pack, sent) => {
  expect(entriesToAdd([entryOf(pack)]).map(pricesOf)).toEqual([sent]);
});

test.each([
  [[entryOf(), entryOf()], 'none'],
  [[carried(), entryOf()], 'some'],
  [[carried(), carried()], 'all'],
])('how many packs the shop sells, case %#', (entries, status) => {
  expect(mappingStatusOf(entries)).toBe(status);
});

test('a new pack that is unticked and ticked again is offered at its MRP', () => {
  const unticked = toggled(typed(entryOf(), 'mrp', '150') as VariantEntry);
  expect(entriesToAdd([unticked])).toEqual([]);
  expect(entriesToAdd([toggled(unticked)])).toMatchObject([{ mrp: '100', sellingPrice: '100' }]);
});

test('a pack of the shop that is repriced and then unticked is only removed', () => {
  const unticked = toggled(typed(carried(), 'sellingPrice', '80') as VariantEntry);
  expect(unticked).toMatchObject({ toBeRemoved: true, toBeUpdated: false });
  expect(isTicked(unticked)).toBe(false);
  expect(toggled(unticked)).toMatchObject({ toBeRemoved: false, isEnabled: false });
});

test.each([
  ['99.50', true],
  ['', true],
  ['.', false],
  ['1.234', false],
  ['12345678', false],
  ['-5', false],
])('typing %p is taken: %p', (text, isTaken) => {
  expect(typed(entryOf(), 'sellingPrice', text)?.sellingPrice).toBe(isTaken ? text : undefined);
});

test.each([
  [{ added: true, removed: false }, [], [3]],
  [{ added: false, removed: true }, [2, 1], []],
])('after %j, only the other half is left to send', (done, toAdd, toRemove) => {
  const repriced = typed(carried(), 'sellingPrice', '80') as VariantEntry;
  const left = settled([repriced, entryOf({ id: 2 }), toggled(carried(3))], done);
  expect(entriesToAdd(left).map(({ id }) => id)).toEqual(toAdd);
  expect(left.filter(({ toBeRemoved }) => toBeRemoved).map(({ id }) => id)).toEqual(toRemove);
  expect(left.map(isTicked)).toEqual([true, true, false]);
});
