/** Columns first: x' = a·x + c·y + tx, y' = b·x + d·y + ty. */
type Matrix = [a: number, b: number, c: number, d: number, tx: number, ty: number];

const STEP = /(\w+)\(([^)]*)\)/g;

function matrixOf(name: string, [x = 0, y, z = 0]: number[]): Matrix | null {
  if (name === 'translate') return [1, 0, 0, 1, x, y ?? 0];
  if (name === 'scale') return [x, 0, 0, y ?? x, 0, 0];
  if (name !== 'rotate') return null;
  const [centreX, centreY] = [y ?? 0, z];
  const [cos, sin] = [Math.cos((x * Math.PI) / 180), Math.sin((x * Math.PI) / 180)];
  return [
    cos,
    sin,
    -sin,
    cos,
    centreX - cos * centreX + sin * centreY,
    centreY - sin * centreX - cos * centreY,
  ];
}

const product = ([a, b, c, d, tx, ty]: Matrix, [e, f, g, h, x, y]: Matrix): Matrix => [
  a * e + c * f,
  b * e + d * f,
  a * g + c * h,
  b * g + d * h,
  a * x + c * y + tx,
  b * x + d * y + ty,
];

/**
 * The matrix of a transform such as "translate(4 2) rotate(-5 180 128)". The package's own parser takes as long as all
 * the rest of a drawing. Undefined for what our drawings don't use: the package can read it.
 */
export function transformMatrix(transform: string): Matrix | undefined {
  let whole: Matrix = [1, 0, 0, 1, 0, 0];
  for (const [, name = '', values = ''] of transform.matchAll(STEP)) {
    const step = matrixOf(
      name,
      values
        .trim()
        .split(/[\s,]+/)
        .map(Number),
    );
    if (!step) return undefined;
    whole = product(whole, step);
  }
  return whole;
}
