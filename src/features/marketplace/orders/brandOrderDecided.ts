import { signal } from '@/core/helpers/signal';

/** Sent when the retailer has accepted or rejected a delivered order, so that the list of orders reloads. */
export const brandOrderDecided = signal();
