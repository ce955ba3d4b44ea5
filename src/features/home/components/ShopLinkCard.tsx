import { StyleSheet, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import { useNavigator } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { buttonNames, engagementEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { trackTap } from '@/core/services/trackTap';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { OpenLinkIcon } from '@/ui/drawings/OpenLinkIcon';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { isReadyToLaunch } from '../setupStage';

interface Props {
  profile: Profile;
  shareLink: () => void;
  /** Opens the launch dialog, for a shop that isn't launched yet. */
  launch: () => void;
}

/** The link to the shop's web page, to share or to open. */
export function ShopLinkCard({ profile, shareLink, launch }: Props) {
  const navigator = useNavigator();
  const text = useText();

  function share() {
    if (isReadyToLaunch(profile)) return launch();
    shareLink();
    trackTap({ button: buttonNames.SHARE_SHOP_LINK_CLICKED, screen: screenNames.MY_SHOP });
  }

  function preview() {
    navigator.navigate('StorePreview');
    const event = engagementEvents.STORE_PREVIEW_CLICKED;
    const shop = { 'Store Name': profile.displayName, 'Store Id': profile.code };
    logEvent(event, { ...shop, 'Screen Name': screenNames.STORE_PREVIEW });
    weLogEvent({ BUTTON: event, Page: screenNames.MY_SHOP, ...shop });
  }

  return (
    <View style={styles.card}>
      <Button
        label={text('SHARE_MY_SHOP_LINK')}
        Icon={ShareIcon}
        iconSize={24}
        textStyles={{ weight: 'BLACK' }}
        onPress={share}
      />
      <Touchable style={styles.preview} onPress={preview}>
        <OpenLinkIcon color={COLORS.GREEN_DARK_1} />
        <AppText weight="BOLD" color="GREEN_DARK_1" align="center" style={styles.label}>
          {text('PREVIEW_MY_SHOP_ON_KIROVO_APP')}
        </AppText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACERS[3], padding: SPACERS[4], backgroundColor: COLORS.WHITE },
  preview: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[2],
    minHeight: 48,
    paddingHorizontal: SPACERS[2],
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.GREEN_DARK_1,
  },
  label: { flexShrink: 1 },
});
