import { Hono } from 'hono';
import type { GeoAddresses, PlaceDetails, PlacePredictions, Serviceability } from '@/core/api/types/places';
import { type Demo, MAIN, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { addressAt, addressOf, PLACES, placeAround } from './places';

/** The only city that delivery partners serve. */
const SERVED_CITY = 'Pune';

/** The search for places and addresses, and whether a delivery partner serves the shop's location. */
export const placeApi = new Hono<Demo>();

placeApi.get(`${MAIN}/placesautocomplete/`, (c) => {
  const words = (c.req.query('searchText') ?? '').toLowerCase().split(/[\s,]+/);
  const predictions = PLACES.filter((place) =>
    words.every((word) => addressOf(place).toLowerCase().includes(word)),
  ).map((place) => ({
    place_id: place.id,
    description: addressOf(place),
    structured_formatting: { main_text: place.street },
  }));
  return c.json({ predictions } satisfies PlacePredictions);
});

placeApi.get(`${MAIN}/placedetail/:id`, (c) => {
  const place = PLACES.find(({ id }) => id === c.req.param('id'));
  if (!place) throw new Refusal(404, 'There is no such place');
  const location = { lat: place.latitude, lng: place.longitude };
  return c.json({
    result: { formatted_address: addressOf(place), geometry: { location } },
  } satisfies PlaceDetails);
});

placeApi.get(`${MAIN}/deliveryserviceablity/:code`, (c) => {
  const { latitude, longitude } = shopFrom(c, c.req.param('code')).profile;
  const place = placeAround({ latitude: Number(latitude), longitude: Number(longitude) });
  return c.json({ isServiceableByDeliveryPartner: place?.city === SERVED_CITY } satisfies Serviceability);
});

placeApi.get('/outside/geocode', (c) => {
  const [latitude = Number.NaN, longitude = Number.NaN] = (c.req.query('latlng') ?? '')
    .split(',')
    .map(Number);
  if (!(Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180)) throw new Refusal(400, 'This is no point');
  const address = addressAt({ latitude, longitude });
  return c.json({ results: address ? [{ formatted_address: address }] : [] } satisfies GeoAddresses);
});
