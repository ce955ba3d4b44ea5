import { type ComponentType, useEffect } from 'react';
import { ScrollView } from 'react-native';
import type { KycStatus } from '@/core/api/types/account';
import { useNavigator } from '@/core/navigation/routes';
import { routeOf } from '@/core/session/shopSession';
import { useMain } from '@/core/state/hooks';
import { useIsInFront } from '@/ui/useIsInFront';
import { KycApprovedPage, KycDeniedPage, KycPendingPage, KycWaitlistPage } from './components/KycStatusPages';
import { useKycStatusStyles } from './useKycStatusStyles';

const PAGES: Partial<Record<KycStatus, ComponentType>> = {
  PENDING: KycPendingPage,
  APPROVED: KycApprovedPage,
  DENIED: KycDeniedPage,
  WAITLIST: KycWaitlistPage,
};

/** How the check of the shop stands. It follows the profile: whoever waits sees the decision come. */
export function KycStatusScreen() {
  const styles = useKycStatusStyles();
  const navigator = useNavigator();
  const isInFront = useIsInFront();
  const profile = useMain((main) => main.profile);
  const StatusPage = PAGES[profile?.kyc?.status ?? ''];
  const nextRoute = profile && !StatusPage ? routeOf(profile) : null;

  // A finished shop has nothing to wait for, and one that never asked has the form before it.
  useEffect(() => {
    if (!isInFront || !nextRoute) return;
    const params = nextRoute === 'UserDetails' ? { isEditDetails: true } : undefined;
    navigator.reset({ routes: [{ name: nextRoute, params }] });
  }, [isInFront, nextRoute, navigator]);

  if (!StatusPage) return null;
  return (
    <ScrollView style={styles.flex1} contentContainerStyle={styles.flexGrow}>
      <StatusPage />
    </ScrollView>
  );
}
