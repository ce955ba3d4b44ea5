import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { type ParamsOf, type RouteName, useNavigator, useRouteParams } from '@/core/navigation/routes';
import { useMain } from '@/core/state/hooks';

type CardRoute = 'SWCCard' | 'OfferBanner' | 'ShareCouponCard' | 'BusinessCard';
type IdName = keyof ParamsOf<CardRoute>;

/** The id that opened the page. A link may leave it out. */
export function useCardId(name: IdName): string | null {
  const id = useRouteParams<CardRoute>()[name];
  return typeof id === 'string' || typeof id === 'number' ? String(id) || null : null;
}

/**
 * The id of a card that only shops on home delivery can share. Others are led to their home, and whoever
 * comes without an id to all the cards. There is no way back to the empty page.
 */
export function useDeliveryCardId(name: IdName): string | null {
  const navigator = useNavigator();
  const onHomeDelivery = useMain((main) => main.profile?.onHomeDelivery === true);
  const id = useCardId(name);
  let elsewhere: RouteName | null = null;
  if (!onHomeDelivery) elsewhere = 'Store';
  else if (id === null) elsewhere = 'PromoteShop';

  useEffect(() => {
    if (elsewhere) navigator.dispatch(StackActions.popTo(elsewhere));
  }, [elsewhere, navigator]);

  return elsewhere ? null : id;
}
