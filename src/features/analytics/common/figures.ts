import { formatMetric } from '@/core/helpers/numbers';

type Figure = number | null | undefined;

/** Shown in place of a figure that is 0 or missing. */
export const NO_FIGURE = '--';

/** Formats a figure. A missing one is shown as 0. */
export const metric = (figure: Figure) => formatMetric(figure ?? 0);

/** Formats a figure for lines that show 0 as "00". */
export const metricOr00 = (figure: Figure) => (figure ? formatMetric(figure) : '00');

/** Picks the text key for singular or plural. 0 takes the singular too. */
export const wordFor = <Key extends string>(count: Figure, one: Key, several: Key) =>
  (count ?? 0) > 1 ? several : one;
