import { ScrollView, StyleSheet, View } from 'react-native';
import { useOnFocus } from '@/core/hooks/focus';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { trackScreenLoad } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { AppHeader } from '@/ui/AppHeader';
import { SupportButton } from '@/ui/support/SupportButton';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { StoreStatusSection } from '../status/StoreStatusSection';
import { AccountNavigations1 } from './AccountNavigations1';
import { AccountNavigations2 } from './AccountNavigations2';
import { ConnectWithKV } from './ConnectWithKV';
import { InviteBanner } from './InviteBanner';
import { ShopPhotoHeader } from './ShopPhotoHeader';
import { TermsAndPolicies } from './TermsAndPolicies';

/** The shop at a glance and the way to everything about it. Before one is chosen, only what needs no shop. */
export function AccountScreen() {
  const navigator = useNavigator();
  const text = useText();
  const profile = useMain((main) => main.profile);
  const params = useRouteParams<'InAppTrainingReq'>();
  useOnFocus(() => trackScreenLoad(screenNames.ACCOUNT_PAGE));

  return (
    <View style={styles.screen}>
      <AppHeader
        isAccountPage
        screen={screenNames.ACCOUNT_PAGE}
        pageTitle={text('ACCOUNT_DETAILS')}
        videoHeading={text('ACCOUNT_DETAILS')}
        onPageBack={() => backHandler(navigator, profile ? 'NotFound' : 'StoreList')}
      />
      <ScrollView contentContainerStyle={styles.sections} keyboardShouldPersistTaps="handled">
        {profile && (
          <>
            <View>
              <ShopPhotoHeader profile={profile} />
              <StoreStatusSection profile={profile} />
            </View>
            <AccountNavigations1 />
            {profile.onHomeDelivery && <InviteBanner />}
          </>
        )}
        <AccountNavigations2 route={{ params }} />
        <ConnectWithKV />
        <TermsAndPolicies />
      </ScrollView>
      {profile && <SupportButton screen={screenNames.ACCOUNT_PAGE} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER },
  sections: { gap: SPACERS[2] },
});
