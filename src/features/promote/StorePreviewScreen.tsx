import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { useMain } from '@/core/state/hooks';
import { WebPage } from '@/platform/WebPage';
import { AppHeader } from '@/ui/AppHeader';
import { Button } from '@/ui/Button';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { type SocialShare, SocialShareSheet } from '@/ui/share/SocialShareSheet';
import { storeLink } from '@/ui/share/shareTemplates';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { storePageAddress } from './storePageAddress';

/** The shop as its customers see it, and the button that brings them there. */
export function StorePreviewScreen() {
  const navigator = useNavigator();
  const text = useText();
  const profile = useMain((main) => main.profile);
  const language = useMain((main) => main.language);
  const [socialShare, setSocialShare] = useState<SocialShare>({});

  function shareShopLink({ displayName, code, phoneNumber, shopLogo }: Profile) {
    setSocialShare({ show: true, message: storeLink({ displayName, code }).message, url: shopLogo });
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
    <View style={styles.screen}>
      <AppHeader
        screen={screenNames.STORE_PREVIEW}
        pageTitle={text('STORE_PAGE_VIEW')}
        videoHeading={text('STORE_PAGE_VIEW')}
        onPageBack={() => backHandler(navigator)}
      />
      {address && <StorePage key={address} address={address} />}
      {profile && (
        <View style={styles.foot}>
          <Button
            label={text('SHARE_SHOP_LINK')}
            textStyles={{ size: 'XREG' }}
            onPress={() => shareShopLink(profile)}
          />
        </View>
      )}
      <SocialShareSheet {...socialShare} onClose={() => setSocialShare({})} />
    </View>
  );
}

function StorePage({ address }: { address: string }) {
  const text = useText();
  const [page, setPage] = useState<'loading' | 'ready' | 'failed'>('loading');

  if (page === 'failed') return <ErrorRetry showImage handleRetry={() => setPage('loading')} />;
  return (
    <View style={styles.page}>
      {/* Under the page, which covers it as soon as something of it is there, however slowly the rest comes. */}
      {page === 'loading' && <ActivityIndicator size={32} color={COLORS.BLUE} style={styles.spinner} />}
      <WebPage
        url={address}
        title={text('STORE_PAGE_VIEW')}
        style={styles.webPage}
        drawsInSoftware
        onLoad={() => setPage('ready')}
        onFail={() => setPage('failed')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  page: { flex: 1 },
  spinner: StyleSheet.absoluteFill,
  webPage: { flex: 1, opacity: 0.99, backgroundColor: COLORS.TRANSPARENT },
  foot: { padding: SPACERS[2], borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
});
