import { ScrollView, StyleSheet, View } from 'react-native';
import { useOnFocus } from '@/core/hooks/focus';
import { useRouteParams } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { trackScreenLoad } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { Page } from '@/ui/Page';
import { SupportButton } from '@/ui/support/SupportButton';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { StoreStatusSection } from '../status/StoreStatusSection';
import { AccountNavigations1 } from './AccountNavigations1';
import { AccountNavigations2 } from './AccountNavigations2';
import { ConnectWithKV } from './ConnectWithKV';
import { InviteBanner } from './InviteBanner';
import { ShopPhotoHeader } from './ShopPhotoHeader';
import { TermsAndPolicies } from './TermsAndPolicies';

/** An overview of the shop with the menus for its settings. Before a shop is chosen, only the menus that need none. */
export function AccountScreen() {
  const text = useText();
  const profile = useMain((main) => main.profile);
  const params = useRouteParams<'InAppTrainingReq'>();
  useOnFocus(() => trackScreenLoad(screenNames.ACCOUNT_PAGE));

  return (
    <Page
      isAccountPage
      screen={screenNames.ACCOUNT_PAGE}
      pageTitle={text('ACCOUNT_DETAILS')}
      fallback={profile ? 'NotFound' : 'StoreList'}
      ground="GREY_LIGHTER"
    >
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
    </Page>
  );
}

const styles = StyleSheet.create({ sections: { gap: SPACERS[2] } });
