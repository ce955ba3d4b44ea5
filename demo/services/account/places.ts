import type { Point } from '@/platform/position';

/** The geography of the demo. The map and the geocoder both use it, so that they agree. */

export interface Place extends Point {
  id: string;
  street: string;
  locality: string;
  city: string;
  state: string;
  pinCode: string;
}

export const PLACES: Place[] = (
  [
    ['kothrud', 'Paud Road', 'Kothrud', 'Pune', 'Maharashtra', '411038', 18.5074, 73.8077],
    ['baner', 'Baner Road', 'Baner', 'Pune', 'Maharashtra', '411045', 18.559, 73.7868],
    ['camp', 'MG Road', 'Camp', 'Pune', 'Maharashtra', '411001', 18.5167, 73.8776],
    [
      'jayanagar',
      '11th Main Road',
      'Jayanagar 4th Block',
      'Bengaluru',
      'Karnataka',
      '560041',
      12.925,
      77.5838,
    ],
    ['dadar', 'Ranade Road', 'Dadar West', 'Mumbai', 'Maharashtra', '400028', 19.0213, 72.8424],
    ['navrangpura', 'CG Road', 'Navrangpura', 'Ahmedabad', 'Gujarat', '380009', 23.0365, 72.5611],
    ['ameerpet', 'Balkampet Road', 'Ameerpet', 'Hyderabad', 'Telangana', '500016', 17.4375, 78.4483],
    ['karol-bagh', 'Ajmal Khan Road', 'Karol Bagh', 'New Delhi', 'Delhi', '110005', 28.6514, 77.1907],
  ] as const
).map(([id, street, locality, city, state, pinCode, latitude, longitude]) => ({
  id,
  street,
  locality,
  city,
  state,
  pinCode,
  latitude,
  longitude,
}));

const areaOf = ({ locality, city, state, pinCode }: Place) => `${locality}, ${city}, ${state} ${pinCode}`;

export const addressOf = (place: Place) => `${place.street}, ${areaOf(place)}`;

/** The size in degrees of the blocks that cover all land. A road runs through each from west to east. */
export const BLOCK = { height: 0.001, width: 0.002 };
/** The length of a place's street to each side, in blocks. */
const STREET_BLOCKS = 5;
const LANES = 40;
/** The radius of the town around each place, in degrees. */
export const TOWN_REACH = 0.15;

export const blockAt = ({ latitude, longitude }: Point) => ({
  row: Math.round(latitude / BLOCK.height),
  column: Math.floor(longitude / BLOCK.width),
});

/** The road of a block: a place's street if it runs through the block, else a numbered lane. */
export function roadOf(row: number, column: number) {
  const place = PLACES.find((each) => {
    const block = blockAt(each);
    return block.row === row && Math.abs(block.column - column) <= STREET_BLOCKS;
  });
  if (place) return { name: place.street, latitude: place.latitude, isStreet: true };
  return { name: `Lane ${(Math.abs(row) % LANES) + 1}`, latitude: row * BLOCK.height, isStreet: false };
}

const distance = (a: Point, b: Point) => Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude);

const nearestPlace = (point: Point) =>
  PLACES.reduce((nearest, place) => (distance(place, point) < distance(nearest, point) ? place : nearest));

/** The nearest place if the point lies in its town, else undefined. */
export function placeAround(point: Point): Place | undefined {
  const place = nearestPlace(point);
  return distance(place, point) <= TOWN_REACH ? place : undefined;
}

/** The outline of the sea: the coast from west to east, then far to the south and back. */
export const SEA: Point[] = (
  [
    [25.4, 57],
    [25.2, 66.5],
    [23.7, 68],
    [22.8, 69.4],
    [22.9, 70.3],
    [22.3, 69],
    [20.8, 70.7],
    [21.1, 72],
    [22.3, 72.5],
    [20.5, 72.8],
    [18.9, 72.7],
    [16, 73.4],
    [12.8, 74.8],
    [9.5, 76.3],
    [8.1, 77.5],
    [9.2, 78.9],
    [10.3, 79.8],
    [13.2, 80.3],
    [15.6, 80.2],
    [16.6, 82.3],
    [19.3, 85],
    [20.7, 87],
    [21.6, 87.2],
    [22.4, 91.6],
    [18.5, 94.3],
    [15.9, 94.3],
    [16.8, 97.3],
    [8, 98.3],
    [-20, 105],
    [-20, 50],
    [12, 51],
    [21, 59.5],
  ] as const
).map(([latitude, longitude]) => ({ latitude, longitude }));

export function isAtSea({ latitude, longitude }: Point): boolean {
  const crossedToTheEast = SEA.filter((from, index) => {
    const to = SEA[(index + 1) % SEA.length] ?? from;
    if (from.latitude > latitude === to.latitude > latitude) return false;
    const share = (latitude - from.latitude) / (to.latitude - from.latitude);
    return longitude < from.longitude + share * (to.longitude - from.longitude);
  });
  return crossedToTheEast.length % 2 === 1;
}

/** The address of a point; undefined at sea. */
export function addressAt(point: Point): string | undefined {
  if (isAtSea(point)) return undefined;
  const { row, column } = blockAt(point);
  const place = placeAround(point);
  return `${roadOf(row, column).name}, ${place ? areaOf(place) : `beyond ${nearestPlace(point).city}`}`;
}
