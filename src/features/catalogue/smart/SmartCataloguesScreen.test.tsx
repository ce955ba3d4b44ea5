import { act, screen, userEvent } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { recommnededCatagory } from '@/core/api/recommendationApi';
import { renderInApp } from '@/ui/testing';
import { SmartCataloguesScreen } from './SmartCataloguesScreen';

jest.mock('@/core/api/recommendationApi');
jest.mock('@/core/api/catalogueApi', () => ({
  productCategory: async () => ({ ok: true, data: { results: [] } }),
}));

const asked = jest.mocked(recommnededCatagory) as jest.Mock;
const milk = (id: number) => ({ id, displayName: `Milk ${id}`, mrp: 30 });
const results = [
  {
    categoryId: 71,
    displayName: 'Milk',
    productCount: 7,
    addedProductCount: 2,
    products: [1, 2, 3, 4].map(milk),
  },
  { categoryId: 72, displayName: 'Curd', productCount: 0, products: null },
];

function open(categories: object[], params?: object) {
  asked
    .mockReset()
    .mockImplementation(async (_, id) => ({ ok: true, data: id ? { results } : { categories } }));
  return renderInApp(<SmartCataloguesScreen />, { params });
}

test('a section shows three products, and leads to all only where there are more', async () => {
  const { navigated } = open([{ categoryId: 7, displayName: 'Dairy', count: 5 }]);
  expect(await screen.findAllByText(/^Milk \d/)).toHaveLength(3);
  expect(screen.getByText('7 Products · 2 Added')).toBeOnTheScreen();
  expect(screen.getByText('0 Products')).toBeOnTheScreen();

  await userEvent.press(screen.getByRole('button', { name: /See all/ }));
  const params = { heading: 'Milk', categoryId: 71, parentScreen: 'SmartCatalogues' };
  expect(navigated).toMatchObject([{ payload: { name: 'RecommendedProducts', params } }]);
});

test.each([
  ['without categories', [], undefined, 0],
  [
    'opened for the upload',
    [{ categoryId: 7, displayName: 'Dairy' }],
    { selectedCategory: 'BULK_UPLOAD' },
    1,
  ],
])('%s it asks for no sections', async (_, categories, params, selected) => {
  open(categories, params);
  await screen.findByRole('tab', { name: 'Bulk Upload' });
  expect(screen.queryAllByRole('tab', { selected: true })).toHaveLength(selected);
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(asked).toHaveBeenCalledTimes(1);
});

test('the strip makes room for the form of a custom product while the keyboard is up', async () => {
  open([], { selectedCategory: 'CUSTOM_UPLOAD' });
  await screen.findByText('Product Name');
  const endCoordinates = { screenX: 0, screenY: 380, width: 360, height: 260 };
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
  expect(screen.queryByRole('tab', { name: 'Bulk Upload' })).toBeNull();
  await act(async () => DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates }));
  expect(screen.getByRole('tab', { name: 'Bulk Upload' })).toBeOnTheScreen();
});
