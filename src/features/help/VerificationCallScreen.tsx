import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { returnToTab } from '@/core/navigation/returnToTab';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { useMain } from '@/core/state/hooks';
import { VerificationCallCard } from '@/ui/support/VerificationCallCard';

/** Opened by a link that asks for the call. It has nothing to show but the outcome. */
export function VerificationCallScreen() {
  const navigator = useNavigator();
  const params = useRouteParams<'VerificationCall'>();
  const hasShop = useMain((main) => main.profile !== null);
  const isAsked = Boolean(params.verificationCallViaDeeplink);
  // Decided once: later the shop may change under a page that is no longer in front.
  const [elsewhere] = useState(hasShop ? (isAsked ? null : 'Store') : 'StoreList');

  useEffect(() => {
    if (elsewhere === 'Store') returnToTab(navigator, 'Store');
    if (elsewhere === 'StoreList') navigator.dispatch(StackActions.popTo('StoreList'));
  }, [elsewhere, navigator]);

  if (elsewhere) return null;
  // This page gives way to the shop, so that going back never ends on an empty page.
  return <VerificationCallCard route={{ params }} toggleHelp={() => returnToTab(navigator, 'Store')} />;
}
