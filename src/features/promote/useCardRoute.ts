import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { type ParamsOf, type RouteName, useNavigator, useRouteParams } from '@/core/navigation/routes';
import { useMain } from '@/core/state/hooks';

type CardRoute = 'SWCCard' | 'OfferBanner' | 'ShareCouponCard' | 'BusinessCard';
type IdName = keyof ParamsOf<CardRoute>;

/** The card's id from the route parameters, or null when the link has none. */
export function useCardId(name: IdName): string | null {
  const id = useRouteParams<CardRoute>()[name];
  return typeof id === 'string' || typeof id === 'number' ? String(id) || null : null;
}

/**
 * The id of a card that only shops with home delivery can share. Other shops are sent to their home, and a link
 * without an id to the promotion page. Both replace this page, so that "back" doesn't return to it.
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
