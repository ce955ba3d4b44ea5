import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { AppText } from '@/ui/AppText';
import { ReferralIllustration } from '@/ui/drawings/ReferralIllustration';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** Leads to where the retailer brings another shop to the marketplace. */
export function InviteBanner() {
  const navigator = useNavigator();
  const text = useText();

  function open() {
    navigator.navigate('Referral');
    weLogEvent({
      BUTTON: buttonNames.BANNER_CLICKED,
      Page: screenNames.ACCOUNT_PAGE,
      type: 'Invite Friends',
    });
  }

  return (
    <Touchable style={styles.banner} underlayColor={COLORS.BLUE_DARK} onPress={open}>
      <View style={styles.words}>
        <AppText size="LG" weight="BLACK" color="YELLOW">
          {text('INVITE_FRIENDS')}
        </AppText>
        <AppText size="SM" color="WHITE">
          {text('INVITE_FRIENDS_DESC')}
        </AppText>
      </View>
      <ReferralIllustration width="50%" height="100%" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    aspectRatio: 2,
    marginHorizontal: SPACERS[2],
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: COLORS.BLUE,
  },
  words: { flex: 1, gap: SPACERS[1], paddingLeft: SPACERS[4] },
});
