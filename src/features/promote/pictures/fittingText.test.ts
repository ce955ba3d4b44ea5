import { fittingSize, nameOnCard } from './fittingText';

test.each([
  ['Shree Ganesh Kirana', 'XL'],
  ['श्री गणेश किराणा भंडार', 'XL'],
  ['Shri Mahalakshmi Super Bazaar', 'MD'],
  [null, 'XL'],
])('%s fits in the size %s', (name, size) => {
  expect(fittingSize(name, 250, ['XL', 'MD'])).toBe(size);
});

test.each([
  ['Asha & Sons', 'Asha & Sons'],
  ['Asha Super Bazaar & General Stores', 'Asha Super Bazaar…'],
  ['श्री महालक्ष्मी सुपर', 'श्री महालक्ष्मी सुपर'],
  [undefined, ''],
])('two short lines of %s read %s', (name, shown) => {
  expect(nameOnCard(name, 90)).toBe(shown);
});
