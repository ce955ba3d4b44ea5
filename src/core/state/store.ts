import { configureStore, Tuple } from '@reduxjs/toolkit';
import { mainFamilies, quietFamilies } from './mainFamilies';
import { mainReducer } from './mainSlice';
import { marketplaceFamilies, marketplaceReducer } from './marketplace';
import { requestMiddleware } from './requests';
import type { MainState } from './types';

const apiMiddleware = requestMiddleware({ ...mainFamilies, ...quietFamilies });
const marketplaceMiddleware = requestMiddleware(marketplaceFamilies);

/** Creates a store. The app has a single one, `stateStore`. */
export function createStore(main: Partial<MainState> = {}) {
  return configureStore({
    reducer: { main: mainReducer, marketplace: marketplaceReducer },
    // No default checks: request actions contain callbacks, which those would report.
    middleware: () => new Tuple(apiMiddleware, marketplaceMiddleware),
    preloadedState: { main: { ...mainReducer(undefined, { type: 'start' }), ...main } },
    devTools: false,
  });
}

export const stateStore = createStore();
export type RootState = ReturnType<typeof stateStore.getState>;
