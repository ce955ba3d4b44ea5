export interface ChartPoint {
  x: string;
  y: number;
}

const MOST_STEPS = 5;

/** Round values for the lines of an axis, from 0 up to at least the largest value. */
export function axisTicks(values: number[]): number[] {
  const greatest = Math.max(MOST_STEPS, ...values);
  const magnitude = 10 ** Math.floor(Math.log10(greatest / MOST_STEPS));
  const step = magnitude * ([1, 2, 5].find((size) => size * magnitude * MOST_STEPS >= greatest) ?? 10);
  return Array.from({ length: Math.ceil(greatest / step) + 1 }, (_, index) => index * step);
}

/** The SVG path of each value's pie slice, clockwise from the top, around 0,0. Empty for a value of 0. */
export function pieSlices(values: number[], radius: number, turns = 1): string[] {
  const total = values.reduce((sum, value) => sum + value, 0);
  const onRim = (part: number) => {
    const angle = 2 * Math.PI * turns * (part / total);
    return [Math.sin(angle), -Math.cos(angle)].map((unit) => Math.round(unit * radius * 100) / 100).join(' ');
  };
  let before = 0;
  return values.map((value) => {
    const from = before;
    before += value;
    if (value <= 0) return '';
    // Two arcs for each slice: a full circle as a single arc would draw nothing.
    const arcs = [from + value / 2, from + value].map((part) => `A${radius} ${radius} 0 0 1 ${onRim(part)}`);
    return `M0 0L${onRim(from)}${arcs.join('')}Z`;
  });
}
