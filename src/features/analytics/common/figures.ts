import { formatMetric } from '@/core/helpers/numbers';

type Figure = number | null | undefined;

/** Stands where there is nothing to count. */
export const NO_FIGURE = '--';

/** A missing figure counts as 0. */
export const metric = (figure: Figure) => formatMetric(figure ?? 0);

/** For the lines that write nothing as "00". */
export const metricOr00 = (figure: Figure) => (figure ? formatMetric(figure) : '00');

/** The key of the word for so many: the singular also for none. */
export const wordFor = <Key extends string>(count: Figure, one: Key, several: Key) =>
  (count ?? 0) > 1 ? several : one;
