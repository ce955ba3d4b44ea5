import { useDispatch as useAnyDispatch, useSelector } from 'react-redux';
import type { MarketplaceState } from './marketplace';
import type { RootState, stateStore } from './store';
import type { MainState } from './types';

/** Draws the screen anew when the selected value changes. Select single fields, not new records. */
export function useMain<T>(select: (main: MainState) => T): T {
  return useSelector((state: RootState) => select(state.main));
}

export function useMarketplace<T>(select: (marketplace: MarketplaceState) => T): T {
  return useSelector((state: RootState) => select(state.marketplace));
}

export const useDispatch = () => useAnyDispatch<typeof stateStore.dispatch>();
