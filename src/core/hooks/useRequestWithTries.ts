import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from '@/core/state/hooks';
import type { CallbackDescriptor } from '@/core/state/requests';

type Creator<Data> = (onSuccess: CallbackDescriptor<Data>, onFailure: CallbackDescriptor) => UnknownAction;

/**
 * Makes a request of the store up to so many times, and tells whether it succeeded. The store hears of the last
 * failure only. Once the shop is no longer the chosen one there is nothing to tell any more. `onData`
 * hears what a success has brought.
 */
export function useRequestWithTries() {
  const dispatch = useDispatch();

  return <Data>(times: number, create: Creator<Data>, onData?: (data: Data) => void) =>
    new Promise<boolean>((resolve) => {
      function attempt(triesLeft: number) {
        const onSuccess: CallbackDescriptor<Data> = {
          type: 'async',
          callback: (data) => {
            resolve(true);
            onData?.(data);
          },
        };
        const onFailure: CallbackDescriptor = {
          type: 'sync',
          callback: (_, commit) => {
            if (triesLeft > 1) return attempt(triesLeft - 1);
            commit();
            resolve(false);
          },
        };
        dispatch(create(onSuccess, onFailure));
      }
      attempt(times);
    });
}
