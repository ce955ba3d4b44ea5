import { crc32, deflateSync } from 'node:zlib';
import { textOutlines } from './font';
import type { Drawing, Point } from './shapes';

/** Pixels for a hundredth of the height. */
const SCALE = 4;
/** Lines looked at in each row of pixels, so that slanting edges come out smooth. */
const LINES = 4;

export function toPng({ width, shapes }: Drawing): Uint8Array<ArrayBuffer> {
  const [columns, rows] = [width * SCALE, 100 * SCALE];
  const pixels = new Float32Array(columns * rows * 4);
  for (const shape of shapes) {
    const outlines =
      shape.kind === 'polygon' ? [shape.points] : textOutlines(shape.text, shape.size, shape.x, shape.y);
    const cover = coverage(outlines, columns, rows);
    const colour = [1, 3, 5].map((at) => Number.parseInt(shape.fill.slice(at, at + 2), 16)).concat(255);
    cover.forEach((share, pixel) => {
      if (!share) return;
      // The colours below are kept multiplied by how much they cover, so that edges don't darken.
      for (let channel = 0; channel < 4; channel++) {
        const place = pixel * 4 + channel;
        pixels[place] = (colour[channel] ?? 0) * share + (pixels[place] ?? 0) * (1 - share);
      }
    });
  }
  return encode(pixels, columns, rows);
}

/** How much of each pixel the outlines cover, from 0 to 1. What they go around twice is inside as well. */
function coverage(outlines: Point[][], columns: number, rows: number): Float32Array {
  const cover = new Float32Array(columns * rows);
  const crossings: { x: number; turn: number }[][] = Array.from({ length: rows * LINES }, () => []);
  for (const outline of outlines) {
    for (const [index, [fromX, fromY]] of outline.entries()) {
      const [toX, toY] = outline[(index + 1) % outline.length] ?? [fromX, fromY];
      const [top, bottom] = [Math.min(fromY, toY), Math.max(fromY, toY)].map((y) => y * SCALE * LINES - 0.5);
      for (let line = Math.max(0, Math.ceil(top ?? 0)); line < Math.min(bottom ?? 0, rows * LINES); line++) {
        const part = ((line + 0.5) / (SCALE * LINES) - fromY) / (toY - fromY);
        crossings[line]?.push({ x: (fromX + (toX - fromX) * part) * SCALE, turn: toY > fromY ? 1 : -1 });
      }
    }
  }
  for (const [line, found] of crossings.entries()) {
    found.sort((a, b) => a.x - b.x);
    const row = Math.floor(line / LINES) * columns;
    let turns = 0;
    for (const [index, { x, turn }] of found.entries()) {
      turns += turn;
      const end = Math.min(found[index + 1]?.x ?? x, columns);
      if (turns === 0) continue;
      for (let column = Math.max(0, Math.floor(x)); column < end; column++) {
        const share = Math.min(end, column + 1) - Math.max(x, column);
        cover[row + column] = Math.min(1, (cover[row + column] ?? 0) + share / LINES);
      }
    }
  }
  return cover;
}

function encode(pixels: Float32Array, columns: number, rows: number): Uint8Array<ArrayBuffer> {
  const raw = Buffer.alloc(rows * (columns * 4 + 1));
  for (let pixel = 0; pixel < columns * rows; pixel++) {
    const alpha = pixels[pixel * 4 + 3] ?? 0;
    const place = Math.floor(pixel / columns) * (columns * 4 + 1) + 1 + (pixel % columns) * 4;
    for (let channel = 0; channel < 3; channel++) {
      raw[place + channel] = alpha ? Math.round(((pixels[pixel * 4 + channel] ?? 0) * 255) / alpha) : 0;
    }
    raw[place + 3] = Math.round(alpha);
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(columns, 0);
  header.writeUInt32BE(rows, 4);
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
  check.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, check]);
}
