import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import * as marketplaceApi from '@/core/api/marketplaceApi';
import { renderInApp } from '@/ui/testing';
import { MarketplaceBannerEntry } from './MarketplaceBannerEntry';

test('a wide banner fills the width, and is shown whole', async () => {
  const data = [{ image: 'https://pictures.example/brands.png' }];
  jest.spyOn(marketplaceApi, 'brandBanner').mockResolvedValue({ ok: true, status: 200, data: { data } });
  renderInApp(<MarketplaceBannerEntry />);
  await screen.findByRole('button', { name: 'Kirovo Marketplace' });

  const picture = () => screen.UNSAFE_getByProps({ source: data[0]?.image, loading: 'lazy' });
  fireEvent(picture(), 'load', { source: { width: 896, height: 200 } });
  expect(StyleSheet.flatten(picture().props.style)).toMatchObject({ width: 448, height: 100 });
});
