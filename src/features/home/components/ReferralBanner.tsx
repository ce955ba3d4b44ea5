import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { AppText } from '@/ui/AppText';
import { ReferralIllustration } from '@/ui/drawings/ReferralIllustration';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** Leads to where the retailer brings another shop to the marketplace. */
export function ReferralBanner() {
  const navigator = useNavigator();
  const text = useText();

  function open() {
    navigator.navigate('Referral');
    weLogEvent({ BUTTON: 'Shop Referral Clicked', Page: screenNames.MY_SHOP });
  }

  return (
    <Touchable style={styles.banner} underlayColor={COLORS.BLUE_DARK} onPress={open}>
      <View style={styles.words}>
        <AppText size="XL" weight="BLACK" color="WHITE">
          {text('REFER_A_SHOP')}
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
    aspectRatio: 3,
    marginHorizontal: SPACERS[2],
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: COLORS.BLUE,
  },
  words: { flex: 1, paddingLeft: SPACERS[4] },
});
