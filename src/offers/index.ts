/** What other features may use of the offers. */
export type { ComboOffer, ValueOffer } from './types';
