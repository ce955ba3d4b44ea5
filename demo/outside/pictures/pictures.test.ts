/*
 * Checks served pictures by their pixels, and lettering by its outlines and widths. `pixels`
 * requests a picture and unpacks the PNG by hand, while the later tests call `label` and
 * `lettersOf` directly.
 */
import { inflateSync } from 'node:zlib';
import { app } from '../../testing';
import { label } from './label';
import { lettersOf } from './letters';

/** Loads a picture as PNG and returns a function that reads the colour of a pixel. */
async function pixels(path: string) {
  const response = await app.request(path, { headers: { accept: 'image/*' } });
  expect(response.headers.get('content-type')).toBe('image/png');
  const file = Buffer.from(await response.arrayBuffer());
  // The signature takes 8 bytes and the chunk's length and type 8 more, so the width is at 16.
  const [width, height] = [file.readUInt32BE(16), file.readUInt32BE(20)];
  // The header chunk ends at 33, where the next chunk's length stands; its data starts at 41. This
  // needs all pixel data in one chunk right after the header.
  const data = file.subarray(41, 41 + file.readUInt32BE(33));
  const rows = inflateSync(data);
  return (x: number, y: number) => {
    // `x` and `y` are fractions from 0 to below 1. Each row has one extra byte in front, hence
    // both additions of 1.
    const place = Math.floor(y * height) * (width * 4 + 1) + 1 + Math.floor(x * width) * 4;
    return [...rows.subarray(place, place + 4)];
  };
}

test('a phone gets a picture as pixels, with its words in any script', async () => {
  const at = await pixels('/pictures/banner/2b2ba0/%E0%B0%B7%E0%B0%BE%E0%B0%AA%E0%B1%8D.png');
  expect(at(0.1, 0.05)).toEqual([0x2b, 0x2b, 0xa0, 255]);
  const row = Array.from({ length: 200 }, (_, x) => at(0.3 + x / 500, 0.5));
  expect(row).toContainEqual([255, 255, 255, 255]);
  const bottle = await pixels('/pictures/bottle/2b2ba0/Oil.png');
  expect(bottle(0.02, 0.02)).toEqual([0, 0, 0, 0]);
});

test('a name that no font can write leaves its place empty', () => {
  const drawn = label('#000000', '😀 \u0301', 50, 50, 40, 20).flatMap(({ outlines }) => outlines);
  expect(drawn.length).toBeLessThan(3);
});

test.each([
  ['Devanagari', 'क्ष', 'क', 'ष'],
  ['Gujarati', 'ક્ષ', 'ક', 'ષ'],
  ['Kannada', 'ಕ್ಷ', 'ಕ', 'ಷ'],
  ['Telugu', 'క్ష', 'క', 'ష'],
])('%s joins its letters', (_, joined, first, second) => {
  const { width } = lettersOf(joined);
  expect(width).toBeGreaterThan(0.4);
  // Letters merely set side by side would reach the sum of both widths and fail.
  expect(width).toBeLessThan(lettersOf(first).width + lettersOf(second).width - 0.1);
});

test.each(['Toor Dal', 'బ్రాండ్ల నుండి హోల్‌సేల్ ధరకే కొనండి', 'Venkatanarasimharajuvaripeta'])(
  '"%s" keeps to its place',
  (text) => {
    const points = label('#000000', text, 50, 50, 40, 20, 30).flatMap(({ outlines }) => outlines.flat());
    for (const [middle, reach, axis] of [
      [50, 21, 0],
      [50, 17, 1],
    ] as const) {
      // Axis 0 is x and axis 1 is y.
      for (const point of points) expect(Math.abs(point[axis] - middle)).toBeLessThan(reach);
    }
  },
);
