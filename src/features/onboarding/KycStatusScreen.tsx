import { type ComponentType, useEffect } from 'react';
import { ScrollView } from 'react-native';
import type { KycStatus } from '@/core/api/types/account';
import { useFreshProfile } from '@/core/hooks/useFreshProfile';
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

/** The result of the KYC review. It follows the profile, so a decision shows as soon as it arrives. */
export function KycStatusScreen() {
  const styles = useKycStatusStyles();
  const navigator = useNavigator();
  const isInFront = useIsInFront();
  const profile = useMain((main) => main.profile);
  const StatusPage = PAGES[profile?.kyc?.status ?? ''];
  const nextRoute = profile && !StatusPage ? routeOf(profile) : null;
  useFreshProfile();

  // A shop that has completed its KYC goes on to its home, one that never started it goes to the form.
  useEffect(() => {
    if (!isInFront || !nextRoute) return;
    const params = nextRoute === 'UserDetails' ? { isEditDetails: true } : undefined;
    navigator.reset({ routes: [{ name: nextRoute, params }] });
  }, [isInFront, nextRoute, navigator]);

  if (!StatusPage) return null;
  return (
    <ScrollView
      style={styles.flex1}
      contentContainerStyle={styles.flexGrow}
      // Without this, the first press in the sheet for the code would only close the keyboard.
      keyboardShouldPersistTaps="handled"
    >
      <StatusPage />
    </ScrollView>
  );
}
