/**
 * Turns the text of an SVG path into polygons, for code that needs plain points instead of curves.
 * `trace` walks through the commands and carries the current point and the last control point from
 * one to the next. An M opens a polygon and the other commands add to the newest one, with curves
 * and arcs cut into short lines by helpers. The helpers leave out their starting point, because
 * the command before has already added it.
 */
export type Point = [x: number, y: number];

/** The number of parameters of each SVG path command. */
const NUMBERS: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, Q: 4, C: 6, S: 4, A: 7, Z: 0 };

/**
 * The shares exclude 0 and include 1: a count of 4 gives 0.25, 0.5, 0.75 and 1.
 */
const steps = (count: number, at: (share: number) => Point) =>
  Array.from({ length: count }, (_, step) => at((step + 1) / count));

function curve(count: number, from: Point, first: Point, second: Point, to: Point): Point[] {
  return steps(count, (t) => {
    const on = (axis: 0 | 1) =>
      (1 - t) ** 3 * from[axis] +
      3 * t * (1 - t) ** 2 * first[axis] +
      3 * t ** 2 * (1 - t) * second[axis] +
      t ** 3 * to[axis];
    return [on(0), on(1)];
  });
}

/** An arc of an ellipse that isn't rotated. */
function arc(count: number, from: Point, [rx, ry, , isLong, isClockwise]: number[], to: Point): Point[] {
  const [dx, dy] = [(from[0] - to[0]) / 2, (from[1] - to[1]) / 2];
  // Half the distance between the ends, measured in radii. Above 1 the ellipse can't reach both
  // ends, so the radii grow to fit: ends 10 apart with radius 4 give 1.25, and the radius becomes
  // 5.
  const distance = Math.hypot(dx / (rx ?? 1), dy / (ry ?? 1));
  const [width, height] = [(rx ?? 1) * Math.max(1, distance), (ry ?? 1) * Math.max(1, distance)];
  const away = Math.sqrt(Math.max(0, 1 / distance ** 2 - 1)) * (isLong === isClockwise ? -1 : 1);
  const [cx, cy] = [(away * width * dy) / height, (-away * height * dx) / width];
  const start = Math.atan2((dy - cy) / height, (dx - cx) / width);
  let turn = Math.atan2((-dy - cy) / height, (-dx - cx) / width) - start;
  // The difference of two angles may point the wrong way round. A full turn corrects the direction
  // and keeps the same end.
  if (isClockwise && turn < 0) turn += 2 * Math.PI;
  if (!isClockwise && turn > 0) turn -= 2 * Math.PI;
  return steps(count, (t) => [
    (from[0] + to[0]) / 2 + cx + width * Math.cos(start + turn * t),
    (from[1] + to[1]) / 2 + cy + height * Math.sin(start + turn * t),
  ]);
}

const between = ([x, y]: Point, [toX, toY]: Point, share: number): Point => [
  x + (toX - x) * share,
  y + (toY - y) * share,
];

/** Converts an SVG path to polygons. Each curve becomes `count` straight lines. */
export function trace(path: string, count = 8): Point[][] {
  const lines: Point[][] = [];
  let here: Point = [0, 0];
  let handle: Point = here;
  for (const [, letter = '', rest = ''] of path.matchAll(/([a-z])([^a-z]*)/gi)) {
    const command = letter.toUpperCase();
    const isRelative = letter !== command;
    const numbers = (rest.match(/-?\d*\.\d+|-?\d+/g) ?? []).map(Number);
    const taken = NUMBERS[command] ?? 0;
    if (command === 'Z') {
      here = lines.at(-1)?.[0] ?? here;
      lines.at(-1)?.push(here);
    }
    // One letter may carry several sets of parameters. Z takes none, and without the check of
    // `taken` its loop would never end.
    for (let read = 0; taken && read + taken <= numbers.length; read += taken) {
      const from = here;
      const [left, top] = isRelative ? from : [0, 0];
      const given = numbers.slice(read, read + taken);
      const point = (index: number): Point => [(given[index] ?? 0) + left, (given[index + 1] ?? 0) + top];
      here = point(taken - 2);
      if (command === 'H') here = [(given[0] ?? 0) + left, from[1]];
      if (command === 'V') here = [from[0], (given[0] ?? 0) + top];

      // Must be read before `handle` changes below. After a straight line the handle equals the
      // current point, so the mirrored one does too.
      const mirrored: Point = [2 * from[0] - handle[0], 2 * from[1] - handle[1]];
      handle = command === 'C' ? point(2) : command === 'S' ? point(0) : here;
      if (command === 'M' && read === 0) lines.push([here]);
      else if (command === 'A') lines.at(-1)?.push(...arc(count * 2, from, given, here));
      else if (command === 'Q') {
        // A curve with one control point is the same as one with two that lie two thirds of the
        // way from each end to it.
        const [first, second] = [between(from, point(0), 2 / 3), between(here, point(0), 2 / 3)];
        lines.at(-1)?.push(...curve(count, from, first, second, here));
      } else if (command === 'C' || command === 'S') {
        lines.at(-1)?.push(...curve(count, from, command === 'C' ? point(0) : mirrored, handle, here));
      } else lines.at(-1)?.push(here);
    }
  }
  return lines;
}
