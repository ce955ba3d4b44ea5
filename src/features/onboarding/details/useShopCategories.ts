import { categories } from '@/core/api/accountApi';
import { tries } from '@/core/hooks/tries';
import { useRequest } from '@/core/hooks/useRequest';

const LOAD_TRIES = 3;

/** The shop categories that a retailer can choose from. */
export function useShopCategories() {
  const { state, data, retry } = useRequest({
    load: (_, signal) => tries(LOAD_TRIES, () => categories('GET', signal)),
  });
  return { categorySet: data?.results ?? [], status: state.kind, getCategories: retry };
}
