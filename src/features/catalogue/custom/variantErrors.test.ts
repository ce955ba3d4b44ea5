import { newVariant, type VariantFormItem } from './productForm';
import { errorsAfterChange, variantErrors } from './variantErrors';

const sound = { unit: '500', unitOfMeasurement: 'GMs', mrp: '100', sellingPrice: '100' };
const errorsOf = (changes: Partial<VariantFormItem>[]) =>
  variantErrors(changes.map((change) => ({ ...newVariant(), ...sound, ...change })));

test.each<[Partial<VariantFormItem>[], object]>([
  [[{}, { unitOfMeasurement: 'KGs' }], {}],
  [[{}, {}], { v1: ['duplicateVariant'] }],
  [[{}, { deleted: true }], {}],
  [[{ deleted: true }, {}], { v1: ['duplicateVariant'] }],
  [[{ sellingPrice: '100.01' }], { v0: ['SPGreaterThanMRP'] }],
  [[{ unit: '', unitOfMeasurement: '', mrp: '0', sellingPrice: '.' }], { v0: Object.keys(sound) }],
])('%j has the errors %j', (variants, expected) => {
  const fields = Object.entries(errorsOf(variants)).map(([position, found = {}]) => [
    position,
    Object.keys(found),
  ]);
  expect(Object.fromEntries(fields)).toEqual(expected);
});

test('a change removes only the errors that it may have mended', () => {
  const errors = errorsOf([{}, { sellingPrice: '101' }]);
  expect(Object.keys(errorsAfterChange(errors, 1, 'mrp').v1 ?? {})).toEqual(['duplicateVariant']);
  expect(Object.keys(errorsAfterChange(errors, 1, 'unit').v1 ?? {})).toEqual(['SPGreaterThanMRP']);
});
