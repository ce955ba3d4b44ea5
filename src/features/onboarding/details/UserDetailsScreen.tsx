import { useState } from 'react';
import { View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import { useRouteParams } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { routeOf } from '@/core/session/shopSession';
import { useMain } from '@/core/state/hooks';
import { SupportButton } from '@/ui/support/SupportButton';
import { LanguageSwitcher } from '../components/LanguageSwitcher';
import { KycStatusScreen } from '../KycStatusScreen';
import { onboardingStyles } from '../onboardingStyles';
import { Stepper } from './components/Stepper';
import { DetailsForm } from './DetailsForm';

/** The registration of a shop: first the form, then the result of the review. */
export function UserDetailsScreen() {
  const styles = onboardingStyles();
  const profile = useMain((main) => main.profile);
  return (
    <View style={styles.container}>
      <View style={styles.header}>
        <SupportButton isTopBarSupport screen={screenNames.KYC} />
        <LanguageSwitcher />
      </View>
      {profile && <Steps profile={profile} />}
    </View>
  );
}

function Steps({ profile }: { profile: Profile }) {
  const { isEditDetails } = useRouteParams<'UserDetails'>();
  // Decided once: a KYC status that arrives while the retailer types must not remove the form.
  const [hasForm] = useState(() => isEditDetails === true || !profile.kyc?.status);
  // Once another phone has opened the shop, the form would take it back into review.
  const isShopOpen = routeOf(profile) === 'Store';
  if (hasForm && !isShopOpen) return <DetailsForm profile={profile} />;
  return (
    <>
      <Stepper step={3} />
      <KycStatusScreen />
    </>
  );
}
