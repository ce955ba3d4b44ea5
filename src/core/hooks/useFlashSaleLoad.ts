import { errorToast } from '@/core/helpers/errorToast';
import { useRequestWithTries } from '@/core/hooks/useRequestWithTries';
import { useNavigator } from '@/core/navigation/routes';
import { flashSaleLoadRequest } from '@/core/state/actions';

const LOAD_TRIES = 3;

/** Returns how to reload the flash sales. A failure shows a toast only while the screen is in front. */
export function useFlashSaleLoad() {
  const navigator = useNavigator();
  const request = useRequestWithTries();

  return async function loadFlashSale() {
    if (!(await request(LOAD_TRIES, flashSaleLoadRequest)) && navigator.isFocused()) errorToast();
  };
}
