import { screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@/ui/testing';
import { ProductOfferHomeScreen } from './ProductOfferHomeScreen';

jest.mock('@/core/api/catalogueApi', () => ({
  storeProductsOos: async () => ({ ok: true, data: { data: { products: [], out_of_stock_count: 0 } } }),
  catalogueSyncMeta: async () => ({ ok: true, data: { data: {} } }),
}));

test('each tile opens its screen, and the nudge shows also when nothing has run out', async () => {
  const { navigated } = renderInApp(<ProductOfferHomeScreen />);
  expect(await screen.findByText('0 products are out of stock')).toBeVisible();
  for (const name of ['Add Products', 'View My Products', 'Add Offers', 'View My Offers'])
    await userEvent.press(screen.getByRole('button', { name }));

  expect(navigated.map(({ payload }) => payload)).toMatchObject([
    { name: 'SmartCatalogues' },
    { name: 'ProductOverviews' },
    { name: 'Offers', params: { addingOffer: true } },
    { name: 'Offers', params: { addingOffer: false } },
  ]);
});
