import { Hono } from 'hono';
import { type Demo, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';

const MAIN = '/homedelivery/v1';

/** Places for the shop's address, and whether a delivery partner comes there. */
export const placeApi = new Hono<Demo>();

const PLACES = [
  ['kothrud', 'Paud Road', 'Kothrud, Pune, Maharashtra 411038', 18.5074, 73.8077],
  ['baner', 'Baner Road', 'Baner, Pune, Maharashtra 411045', 18.559, 73.7868],
  ['camp', 'MG Road', 'Camp, Pune, Maharashtra 411001', 18.5167, 73.8776],
  ['jayanagar', '11th Main Road', 'Jayanagar 4th Block, Bengaluru, Karnataka 560041', 12.925, 77.5838],
  ['dadar', 'Ranade Road', 'Dadar West, Mumbai, Maharashtra 400028', 19.0213, 72.8424],
  ['navrangpura', 'CG Road', 'Navrangpura, Ahmedabad, Gujarat 380009', 23.0365, 72.5611],
] as const;

placeApi.get(`${MAIN}/placesautocomplete/`, (c) => {
  const wanted = (c.req.query('searchText') ?? '').trim().toLowerCase();
  const predictions = PLACES.filter(([, street, area]) =>
    `${street}, ${area}`.toLowerCase().includes(wanted),
  ).map(([place_id, street, area]) => ({
    place_id,
    description: `${street}, ${area}`,
    structured_formatting: { main_text: street },
  }));
  return c.json({ predictions });
});

placeApi.get(`${MAIN}/placedetail/:id`, (c) => {
  const place = PLACES.find(([id]) => id === c.req.param('id'));
  if (!place) throw new Refusal(404, 'There is no such place');
  const [, street, area, lat, lng] = place;
  return c.json({
    result: { formatted_address: `${street}, ${area}`, geometry: { location: { lat, lng } } },
  });
});

placeApi.get(`${MAIN}/deliveryserviceablity/:code`, (c) => {
  const { profile } = shopFrom(c, c.req.param('code'));
  return c.json({ isServiceableByDeliveryPartner: profile.city === 'Pune' });
});

placeApi.get('/outside/geocode', (c) => {
  const place = (c.req.query('latlng') ?? '').split(',').map((part) => part.trim());
  return c.json({
    results: [
      { formatted_address: `Near ${place.join(', ')}, Paud Road, Kothrud, Pune, Maharashtra 411038` },
    ],
  });
});
