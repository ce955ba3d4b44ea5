import { StyleSheet, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { useMain } from '@/core/state/hooks';
import { AppWebPage } from '@/ui/AppWebPage';
import { Button } from '@/ui/Button';
import { Page } from '@/ui/Page';
import { storeLink } from '@/ui/share/shareTemplates';
import { useShare } from '@/ui/share/useShare';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { storePageAddress } from './storePageAddress';

/** The shop's page as customers see it, with a button that shares its link. */
export function StorePreviewScreen() {
  const text = useText();
  const profile = useMain((main) => main.profile);
  const language = useMain((main) => main.language);
  const sharing = useShare();

  function shareShopLink({ displayName, code, phoneNumber, shopLogo }: Profile) {
    void sharing.share({
      message: storeLink({ displayName, code }).message,
      picture: shopLogo,
      canGoWithoutPicture: true,
      website: null,
    });
    const shop = {
      'Store Name': displayName,
      'Store Id': code,
      'Screen Name': screenNames.STORE_PREVIEW,
      'Phone Number': phoneNumber,
    };
    logEvent(engagementEvents.SHARE_SHOP_LINK_CLICKED, shop);
    weLogEvent({ BUTTON: engagementEvents.SHARE_SHOP_LINK_CLICKED, Page: screenNames.MY_SHOP, ...shop });
  }

  const address = profile && storePageAddress(profile, language);
  return (
    <Page screen={screenNames.STORE_PREVIEW} pageTitle={text('STORE_PAGE_VIEW')}>
      {address && (
        <AppWebPage
          url={address}
          title={text('STORE_PAGE_VIEW')}
          style={styles.webPage}
          drawsInSoftware
          showsEarly
        />
      )}
      {profile && (
        <View style={styles.foot}>
          <Button
            label={text('SHARE_SHOP_LINK')}
            textStyles={{ size: 'XREG' }}
            onPress={() => shareShopLink(profile)}
          />
        </View>
      )}
      {sharing.sheet}
    </Page>
  );
}

const styles = StyleSheet.create({
  webPage: { opacity: 0.99 },
  foot: { padding: SPACERS[2], borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
});
