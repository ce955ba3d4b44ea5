import type { Point } from '@/platform/position';
import { app, ask } from '../../testing';
import { addressOf, PLACES } from './places';

const geocode = async ({ latitude, longitude }: Point) =>
  (await ask('GET', `/outside/geocode?latlng=${latitude},${longitude}`)).body.results;

const tile = (path: string) =>
  app.request(`/files/map-tiles/${path}`, { headers: { accept: 'image/svg+xml' } });

async function tileAround({ latitude, longitude }: Point, zoom: number) {
  const x = ((longitude + 180) / 360) * 2 ** zoom;
  const y = ((1 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / Math.PI) / 2) * 2 ** zoom;
  return (await tile(`${zoom}/${Math.floor(x)}/${Math.floor(y)}`)).text();
}

test.each(PLACES)('the map and the geocoder both know $street', async (place) => {
  expect(await geocode(place)).toEqual([{ formatted_address: addressOf(place) }]);
  expect(await tileAround(place, 17)).toContain(`>${place.street}<`);
});

test('they agree on a lane in the countryside, and the sea has no address', async () => {
  const village = { latitude: 21.123, longitude: 78.457 };
  const [{ formatted_address }] = await geocode(village);
  expect(await tileAround(village, 18)).toContain(`>${formatted_address.split(',')[0]}<`);
  expect(await geocode({ latitude: 15, longitude: 68 })).toEqual([]);
});

test.each([
  ['0/0/0', 200],
  ['14/0/0', 200],
  ['3/8/0', 404],
  ['99/0/0', 404],
  ['a/b/c', 404],
])('the tile %s is answered with %i', async (path, status) => {
  expect((await tile(path)).status).toBe(status);
});
