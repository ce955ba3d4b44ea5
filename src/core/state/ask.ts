import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from './hooks';
import type { CallbackDescriptor } from './requests';

/** What became of a store request; `told` is what its family says of a failure. */
export type Outcome<Data, Told = void> = { ok: true; data: Data } | { ok: false; told: Told };

/** A request action that still lacks its two callbacks. */
export type RequestCreator<Data, Told> = (
  onSuccess: CallbackDescriptor<{ data: Data }>,
  onFailure: CallbackDescriptor<Told>,
) => UnknownAction;

/**
 * Sends a request of the store and returns its outcome once the slices have it:
 * `const cart = await ask(cartLoadActions.loadRequest)`. The promise stays open for ever when the retailer signs out
 * or switches shop meanwhile, since the outcome then concerns nobody.
 */
export function useAsk() {
  const dispatch = useDispatch();
  return <Data, Told>(create: RequestCreator<Data, Told>) =>
    new Promise<Outcome<Data, Told>>((resolve) => {
      dispatch(
        create(
          { type: 'async', callback: ({ data }) => resolve({ ok: true, data }) },
          { type: 'async', callback: (told) => resolve({ ok: false, told }) },
        ),
      );
    });
}
