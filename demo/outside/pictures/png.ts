/*
 * Rasterises a drawing and packs it as a PNG file. For each shape in turn, `paint` collects where
 * the outlines cross the scan lines, `addLine` turns the crossings into covered widths, and the
 * callback in `toPng` blends the colour into one float buffer. `encode` then converts that buffer
 * to bytes, so shapes later in the list end up on top.
 */
import { crc32, deflateSync } from 'node:zlib';
import type { Drawing, Point } from './shapes';

/** Pixels per unit; a picture is 100 units high. */
const SCALE = 6;
/** Scan lines per row of pixels, for smooth slanted edges. */
const LINES = 4;

export function toPng({ width, shapes }: Drawing): Uint8Array<ArrayBuffer> {
  const [columns, rows] = [Math.round(width * SCALE), 100 * SCALE];
  const pixels = new Float32Array(columns * rows * 4);
  for (const { fill, outlines } of shapes) {
    // Needs a fill written as `#rrggbb`.
    const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => Number.parseInt(fill.slice(at, at + 2), 16));
    paint(outlines, columns, rows, (pixel, share) => {
      // Colours are stored premultiplied with their opacity, so that edges don't get darker.
      const [place, rest] = [pixel * 4, 1 - share];
      pixels[place] = red * share + (pixels[place] ?? 0) * rest;
      pixels[place + 1] = green * share + (pixels[place + 1] ?? 0) * rest;
      pixels[place + 2] = blue * share + (pixels[place + 2] ?? 0) * rest;
      // Half a pixel covered on an empty place gives 127.5; another half on top gives 127.5 +
      // 63.75 = 191.25.
      pixels[place + 3] = 255 * share + (pixels[place + 3] ?? 0) * rest;
    });
  }
  return encode(pixels, columns, rows);
}

/** Calls back with the covered share (0 to 1) of each pixel. Overlapping outlines are filled too. */
function paint(
  outlines: Point[][],
  columns: number,
  rows: number,
  onPixel: (pixel: number, share: number) => void,
) {
  const crossings: { x: number; turn: number }[][] = Array.from({ length: rows * LINES }, () => []);
  for (const outline of outlines) {
    for (const [index, [fromX, fromY]] of outline.entries()) {
      const [toX, toY] = outline[(index + 1) % outline.length] ?? [fromX, fromY];
      const [top, bottom] = [Math.min(fromY, toY) * SCALE * LINES, Math.max(fromY, toY) * SCALE * LINES];
      for (
        let line = Math.max(0, Math.ceil(top - 0.5));
        line < Math.min(bottom - 0.5, rows * LINES);
        line++
      ) {
        const part = ((line + 0.5) / (SCALE * LINES) - fromY) / (toY - fromY);
        crossings[line]?.push({ x: (fromX + (toX - fromX) * part) * SCALE, turn: toY > fromY ? 1 : -1 });
      }
    }
  }
  const cover = new Float32Array(columns);
  for (let row = 0; row < rows; row++) {
    const lines = crossings.slice(row * LINES, (row + 1) * LINES).filter((line) => line.length > 0);
    for (const line of lines) addLine(cover, line);
    // `addLine` has sorted each line in place, so its first and last crossings are the outermost.
    // With no lines, the minimum is Infinity and the loop is skipped.
    const xs = lines.flatMap((line) => [line[0]?.x ?? 0, line.at(-1)?.x ?? 0]);
    for (let column = Math.max(0, Math.floor(Math.min(...xs))); column < Math.max(...xs); column++) {
      const share = cover[column];
      if (share) onPixel(row * columns + column, Math.min(1, share));
    }
    // The buffer is reused for the next row, which would otherwise inherit this cover.
    cover.fill(0);
  }
}

function addLine(cover: Float32Array, crossings: { x: number; turn: number }[]) {
  crossings.sort((a, b) => a.x - b.x);
  let turns = 0;
  for (const [index, { x, turn }] of crossings.entries()) {
    turns += turn;
    const end = Math.min(crossings[index + 1]?.x ?? x, cover.length);
    // Zero means outside. Outlines running the same way add up and stay filled where they overlap,
    // while one running the opposite way cuts a hole.
    if (turns === 0) continue;
    for (let column = Math.max(0, Math.floor(x)); column < end; column++) {
      // A span from 2.25 to 4 adds 0.75 / 4 to column 2 and 1 / 4 to column 3.
      cover[column] = (cover[column] ?? 0) + (Math.min(end, column + 1) - Math.max(x, column)) / LINES;
    }
  }
}

function encode(pixels: Float32Array, columns: number, rows: number): Uint8Array<ArrayBuffer> {
  // The extra byte per row is PNG's filter type, left at 0 for unfiltered.
  const raw = Buffer.alloc(rows * (columns * 4 + 1));
  for (let pixel = 0; pixel < columns * rows; pixel++) {
    const alpha = pixels[pixel * 4 + 3] ?? 0;
    const place = Math.floor(pixel / columns) * (columns * 4 + 1) + 1 + (pixel % columns) * 4;
    for (let channel = 0; channel < 3; channel++) {
      // Undoes the premultiplying: red 200 at half cover is stored as 100 with opacity 127.5, and
      // 100 * 255 / 127.5 is 200 again.
      raw[place + channel] = alpha ? Math.round(((pixels[pixel * 4 + channel] ?? 0) * 255) / alpha) : 0;
    }
    raw[place + 3] = Math.round(alpha);
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(columns, 0);
  header.writeUInt32BE(rows, 4);
  // 8 bits per channel, colour type 6 (RGB with opacity), no interlacing.
  header.set([8, 6, 0, 0, 0], 8);
  const signature = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);
  return new Uint8Array(
    Buffer.concat([
      signature,
      chunk('IHDR', header),
      chunk('IDAT', deflateSync(raw)),
      chunk('IEND', Buffer.alloc(0)),
    ]),
  );
}

function chunk(type: string, data: Buffer): Buffer {
  const content = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  // The checksum covers type and data, whereas the length counts the data alone.
  check.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, check]);
}
