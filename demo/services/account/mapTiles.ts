import { Hono } from 'hono';
import type { Point } from '@/platform/position';
import type { Demo } from '../../http/context';
import { answerPicture } from '../../outside/pictures/answerPicture';
import { label } from '../../outside/pictures/label';
import { type Drawing, ellipse, polygon, rect, type Shape } from '../../outside/pictures/shapes';
import { BLOCK, blockAt, isAtSea, PLACES, roadOf, SEA, TOWN_REACH } from './places';

/** The tiles of the browser's map, for any point and zoom level. */
export const mapTiles = new Hono<Demo>().get('/files/map-tiles/:z/:x/:y', (c) => {
  const { z, x, y } = c.req.param();
  return answerPicture(c, drawTile(Number(z), Number(x), Number(y)));
});

const INK = {
  land: '#eef0e6',
  town: '#e6e1d8',
  sea: '#b5d8f0',
  park: '#c9e6bd',
  house: '#dcd6cb',
  lane: '#ffffff',
  street: '#fbd978',
  name: '#5b5b63',
};
const SIZE = 100;
const CLOSEST_ZOOM = 20;
/** The lowest zoom levels that show blocks, and houses on them. */
const BLOCKS_ZOOM = 14;
const HOUSES_ZOOM = 16;

/** The corners of a map tile, and functions that place a point on it, in the Mercator projection of web maps. */
function tileAt(zoom: number, x: number, y: number) {
  const count = 2 ** zoom;
  const latitudeAt = (row: number) =>
    (Math.atan(Math.sinh(Math.PI * (1 - (2 * row) / count))) * 180) / Math.PI;
  return {
    zoom,
    northWest: { latitude: latitudeAt(y), longitude: (x / count) * 360 - 180 },
    southEast: { latitude: latitudeAt(y + 1), longitude: ((x + 1) / count) * 360 - 180 },
    xOf: (longitude: number) => (((longitude + 180) / 360) * count - x) * SIZE,
    yOf: (latitude: number) =>
      (((1 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / Math.PI) / 2) * count - y) * SIZE,
  };
}

type Tile = ReturnType<typeof tileAt>;

const name = (text: string, size: number, x: number, y: number): Shape[] =>
  label(INK.name, text, x, y, text.length * size, size);

function drawTile(zoom: number, x: number, y: number): Drawing | undefined {
  const isWithin = (value: number, end: number) => Number.isInteger(value) && value >= 0 && value < end;
  if (!isWithin(zoom, CLOSEST_ZOOM + 1) || !isWithin(x, 2 ** zoom) || !isWithin(y, 2 ** zoom))
    return undefined;
  const tile = tileAt(zoom, x, y);
  const ground = rect(INK.land, 0, 0, SIZE, SIZE);
  return { width: SIZE, shapes: [ground, ...(zoom < BLOCKS_ZOOM ? drawCountry(tile) : drawBlocks(tile))] };
}

/** Draws the sea and the towns, and at higher zoom levels the names of their districts. */
function drawCountry({ zoom, xOf, yOf }: Tile): Shape[] {
  const at = ({ latitude, longitude }: Point): [number, number] => [xOf(longitude), yOf(latitude)];
  const reach = xOf(TOWN_REACH) - xOf(0);
  const showsParts = zoom >= 11;
  const named = PLACES.filter(
    (place) => showsParts || PLACES.find(({ city }) => city === place.city) === place,
  );
  return [
    ...PLACES.map((place) => ellipse(INK.town, ...at(place), reach)),
    polygon(INK.sea, ...SEA.map(at)),
    ...named.flatMap((place) => {
      const [x, y] = at(place);
      const dot = ellipse(INK.name, x, y, 0.9);
      return zoom < 4 ? [dot] : [dot, ...name(showsParts ? place.locality : place.city, 4, x, y + 4)];
    }),
  ];
}

function drawBlocks({ zoom, northWest, southEast, xOf, yOf }: Tile): Shape[] {
  const [first, last] = [blockAt(northWest), blockAt(southEast)];
  const width = xOf(BLOCK.width) - xOf(0);
  const laneWidth = Math.min(9, width / 12);
  // While blocks are small, a road's name is written only on every second or later block.
  const blocksPerName = Math.ceil(50 / width);
  const [plots, lanes, streets, names]: [Shape[], Shape[], Shape[], Shape[]] = [[], [], [], []];

  // Draw the neighbouring blocks too, since their roads and names may extend into this tile.
  for (let row = last.row - 1; row <= first.row + 1; row++) {
    for (let column = first.column - blocksPerName; column <= last.column + blocksPerName; column++) {
      const [latitude, longitude] = [row * BLOCK.height, column * BLOCK.width];
      const [left, top] = [xOf(longitude), yOf(latitude + BLOCK.height / 2)];
      const height = yOf(latitude - BLOCK.height / 2) - top;
      if (isAtSea({ latitude, longitude: longitude + BLOCK.width / 2 })) {
        plots.push(rect(INK.sea, left, top, width + 0.5, height + 0.5));
        continue;
      }
      const road = roadOf(row, column);
      const roadY = yOf(road.latitude);
      const roadWidth = road.isStreet ? laneWidth * 1.6 : laneWidth;
      plots.push(...drawPlots(Math.abs(row * 7 + column * 13), zoom, left, top, width, height));
      lanes.push(rect(INK.lane, left - laneWidth / 2, top, laneWidth, height + 0.5));
      const piece = rect(
        road.isStreet ? INK.street : INK.lane,
        left,
        roadY - roadWidth / 2,
        width + 0.5,
        roadWidth,
      );
      (road.isStreet ? streets : lanes).push(piece);
      if (column % blocksPerName === 0 && (road.isStreet || zoom >= HOUSES_ZOOM)) {
        names.push(...name(road.name, road.isStreet ? 4.8 : 4, left + width / 2, roadY));
      }
    }
  }
  return [...plots, ...lanes, ...streets, ...names];
}

/** Draws a park or houses on both sides of the road. The same block always looks the same. */
function drawPlots(seed: number, zoom: number, left: number, top: number, width: number, height: number) {
  if (seed % 11 === 0) return [rect(INK.park, left, top, width, height)];
  if (zoom < HOUSES_ZOOM) return [];
  const count = 3 + (seed % 3);
  const step = (width * 0.84) / count;
  return Array.from({ length: count }, (_, house) => left + width * 0.09 + house * step).flatMap(
    (x, house) => {
      const depth = height * (0.2 + ((seed + house) % 3) * 0.05);
      return [
        rect(INK.house, x, top + height * 0.35 - depth, step * 0.82, depth),
        rect(INK.house, x, top + height * 0.65, step * 0.82, height * 0.5 - depth),
      ];
    },
  );
}
