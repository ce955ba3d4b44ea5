import type { CoinTransaction } from '@/core/api/types/wallet';
import { DAY_MS } from '../../samples/days';
import { nextNumber } from '../../worlds/numbers';

/** The sample transactions of an established shop. Their sum is its balance. */
const MOVES: [daysAgo: number, name: string, coins: number][] = [
  [1, 'Order accepted', 5],
  [2, 'Card shared', 5],
  [6, 'Offer added', 5],
  [13, 'Order modified', 5],
  [35, 'A month without a cancellation', 100],
  [48, 'Order accepted', 5],
  [75, '50 carry bags', -200],
  [110, 'A month without a cancellation', 100],
  [200, 'Card shared', 5],
  [370, 'A month without a cancellation', 100],
  [410, 'Offer added', 5],
  [735, 'Order accepted', 5],
  [760, 'Shop photos added', 100],
];

export const SAMPLE_BALANCE = MOVES.reduce((sum, [, , coins]) => sum + coins, 0);

/** The transactions of two years, the newest first. */
export const sampleMoves = (): CoinTransaction[] =>
  MOVES.map(([daysAgo, name, coins]) => ({
    id: nextNumber(),
    createdAt: new Date(Date.now() - daysAgo * DAY_MS).toISOString(),
    name,
    type: coins > 0 ? 'Credit' : 'Debit',
    amount: Math.abs(coins),
  }));
