import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from '@/core/state/hooks';
import type { CallbackDescriptor } from '@/core/state/requests';

type Creator<Data> = (onSuccess: CallbackDescriptor<Data>, onFailure: CallbackDescriptor) => UnknownAction;

/**
 * Dispatches a store request up to `times` times and returns whether it succeeded. Only the last failure
 * reaches the store. `onData` gets the data of a success. After a switch of shop the promise stays open.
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
