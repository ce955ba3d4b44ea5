import { errorToast } from '@/core/helpers/errorToast';
import { useRequestWithTries } from '@/core/hooks/useRequestWithTries';
import { flashSaleLoadRequest } from '@/core/state/actions';

const LOAD_TRIES = 3;

/** Loads the list of flash sales anew, or says that it couldn't. */
export function useFlashSaleLoad() {
  const request = useRequestWithTries();

  return async function loadFlashSale() {
    if (!(await request(LOAD_TRIES, flashSaleLoadRequest))) errorToast();
  };
}
