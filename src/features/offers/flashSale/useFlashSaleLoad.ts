import { errorToast } from '@/core/helpers/errorToast';
import { useRequestWithTries } from '@/core/hooks/useRequestWithTries';
import { useNavigator } from '@/core/navigation/routes';
import { flashSaleLoadRequest } from '@/core/state/actions';

const LOAD_TRIES = 3;

/** Loads the list of flash sales anew, or says that it couldn't to a retailer who still looks at it. */
export function useFlashSaleLoad() {
  const navigator = useNavigator();
  const request = useRequestWithTries();

  return async function loadFlashSale() {
    if (!(await request(LOAD_TRIES, flashSaleLoadRequest)) && navigator.isFocused()) errorToast();
  };
}
