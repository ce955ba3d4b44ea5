import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { NO_ANSWER } from '@/core/api/http';
import * as marketplaceApi from '@/core/api/marketplaceApi';
import { appReturned } from '@/core/hooks/focus';
import { renderInApp } from '@/ui/testing';
import { MarketplaceBannerEntry } from './MarketplaceBannerEntry';

const data = [{ image: 'https://pictures.example/brands.png' }];

test('a wide banner fills the width, and is shown whole', async () => {
  jest.spyOn(marketplaceApi, 'brandBanner').mockResolvedValue({ ok: true, status: 200, data: { data } });
  renderInApp(<MarketplaceBannerEntry />);
  await screen.findByRole('button', { name: 'Kirovo Marketplace' });

  const picture = () => screen.UNSAFE_getByProps({ source: data[0]?.image, loading: 'lazy' });
  fireEvent(picture(), 'load', { source: { width: 896, height: 200 } });
  expect(StyleSheet.flatten(picture().props.style)).toMatchObject({ width: 448, height: 100 });
});

test('a banner whose answer was lost is there when the retailer comes back', async () => {
  jest
    .spyOn(marketplaceApi, 'brandBanner')
    .mockResolvedValueOnce(NO_ANSWER)
    .mockResolvedValue({ ok: true, status: 200, data: { data } });
  renderInApp(<MarketplaceBannerEntry />);
  await act(async () => {});
  expect(screen.queryByRole('button')).toBeNull();
  act(appReturned.tell);
  await screen.findByRole('button', { name: 'Kirovo Marketplace' });
});
