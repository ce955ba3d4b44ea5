import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNavigator } from '@/core/navigation/routes';

/**
 * Closes the page of an order when another order covers it, as the links of push messages do. Otherwise the retailer
 * would have to go back through all of them. `isNeeded` keeps it open.
 */
export function useCloseUnderOrder(isNeeded: boolean) {
  const navigator = useNavigator();

  const close = useEffectEvent(() => {
    const state = navigator.getState();
    if (isNeeded || state.routes[state.index]?.name !== 'OrderDetails') return;
    // This page was in front until now, so it is the last but one.
    const routes = state.routes.filter((_, index) => index !== state.index - 1);
    navigator.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  });
  useEffect(() => navigator.addListener('blur', () => close()), [navigator]);
}
