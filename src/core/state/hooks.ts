import { useDispatch as useAnyDispatch, useSelector } from 'react-redux';
import type { RootState, stateStore } from './store';

/** Draws the screen anew when the selected value changes. Select single fields, not new records. */
export function useMain<T>(select: (main: RootState['main']) => T): T {
  return useSelector((state: RootState) => select(state.main));
}

export function useMarketplace<T>(select: (marketplace: RootState['marketplace']) => T): T {
  return useSelector((state: RootState) => select(state.marketplace));
}

export const useDispatch = () => useAnyDispatch<typeof stateStore.dispatch>();
