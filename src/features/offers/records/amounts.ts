import { inPaise } from '@/core/helpers/inPaise';

type Priced = { mrp?: number | null } | null | undefined;

export const totalMrp = (first: Priced, second: Priced) => (inPaise(first?.mrp) + inPaise(second?.mrp)) / 100;

export const difference = (amount?: number | string | null, less?: number | string | null) =>
  (inPaise(amount) - inPaise(less)) / 100;
