import { signal } from '@/core/helpers/signal';

/** The retailer has accepted or rejected what a brand has delivered. */
export const brandOrderDecided = signal();
