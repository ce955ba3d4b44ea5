import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { returnToTab } from '@/core/navigation/returnToTab';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { useMain } from '@/core/state/hooks';
import { VerificationCallCard } from '@/ui/support/VerificationCallCard';

/** Opened by a deep link that requests the verification call, and shows the result of the request. */
export function VerificationCallScreen() {
  const navigator = useNavigator();
  const params = useRouteParams<'VerificationCall'>();
  const hasShop = useMain((main) => main.profile !== null);
  const isAsked = Boolean(params.verificationCallViaDeeplink);
  // Kept from the first render: the shop may change later, and a page in the background must not redirect.
  const [elsewhere] = useState(hasShop ? (isAsked ? null : 'Store') : 'StoreList');

  useEffect(() => {
    if (elsewhere === 'Store') returnToTab(navigator, 'Store');
    if (elsewhere === 'StoreList') navigator.dispatch(StackActions.popTo('StoreList'));
  }, [elsewhere, navigator]);

  if (elsewhere) return null;
  // Closing leads to the shop tab, so that no empty page is left behind.
  return <VerificationCallCard route={{ params }} toggleHelp={() => returnToTab(navigator, 'Store')} />;
}
