import { useDispatch as useAnyDispatch, useSelector } from 'react-redux';
import type { RootState, stateStore } from './store';

/**
 * Selects a value from the store and renders again when it changes. Select single fields; a new object or array needs
 * `isEqual`, such as `shallowEqual`.
 */
export function useMain<T>(
  select: (main: RootState['main']) => T,
  isEqual?: (now: T, last: T) => boolean,
): T {
  return useSelector((state: RootState) => select(state.main), isEqual);
}

export function useMarketplace<T>(select: (marketplace: RootState['marketplace']) => T): T {
  return useSelector((state: RootState) => select(state.marketplace));
}

export const useDispatch = () => useAnyDispatch<typeof stateStore.dispatch>();
