import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { Circle, G, Path } from '@/platform/svg';
import { AppText } from '@/ui/AppText';
import { RiderOnScooter } from '@/ui/drawings/parts/RiderOnScooter';
import { Svg } from '@/ui/drawings/parts/Svg';
import { useDeliverySettingsStyles } from '@/ui/styles/useDeliverySettingsStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { SettingsBox } from './SettingsBox';

const STEPS = [
  'DELIVERY_SUPPORT_STEP_1',
  'DELIVERY_SUPPORT_STEP_2',
  'DELIVERY_SUPPORT_STEP_3',
  'DELIVERY_SUPPORT_STEP_4',
] as const;

/** Explains the delivery by the marketplace's partners, which has no settings. */
export function DeliverySupportInfo() {
  const navigator = useNavigator();
  const text = useText();
  const looks = useDeliverySettingsStyles();

  return (
    <>
      <SettingsBox heading={text('THIRD_PARTY_LOGISTICS')}>
        <View style={styles.row}>
          <AppText size="MD" style={looks.flex1}>{`${text('DELIVERY_RADIUS')} (km)`}</AppText>
          <AppText size="MD" weight="BOLD">
            5 Km
          </AppText>
        </View>
        <View style={styles.row}>
          <AppText size="MD" style={looks.flex1}>
            {text('TERMS_AND_CONDITION')}
          </AppText>
          <Touchable role="link" onPress={() => navigator.navigate('TermsConditions3PL')}>
            <AppText size="MD" weight="BOLD" color="BLUE" style={looks.textUnderLine}>
              {text('READ_HERE')}
            </AppText>
          </Touchable>
        </View>
      </SettingsBox>
      <View style={[looks.boxContainer, looks.paddingHorizontal4, styles.panel]}>
        <AppText size="LG" weight="BLACK" color="BLUE" align="center" role="heading" aria-level={2}>
          {text('DELIVERY_SERVICE_SERVICE')}
        </AppText>
        <AppText size="MD" align="center">
          {text('USE_DELIVERY_SUPPORT_PATRTNERS')}
        </AppText>
        <AppText size="MD" weight="BOLD" align="center">
          {text('WITH_FOUR_EASY_STEPS')}
        </AppText>
        <View style={[looks.imageBox, looks.alignSelfCenter]}>
          <DeliverySupportPicture />
        </View>
        {STEPS.map((step, index) => (
          <View key={step} style={styles.row}>
            <View style={looks.stepCountCircle}>
              <AppText size="SM" weight="BOLD" color="WHITE">
                {index + 1}
              </AppText>
            </View>
            <AppText size="MD" style={looks.flex1}>
              {text(step)}
            </AppText>
          </View>
        ))}
      </View>
    </>
  );
}

/** A delivery partner on the way to a customer. */
function DeliverySupportPicture() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 160 160" fill="none">
      <Circle cx={80} cy={80} r={78} fill={COLORS.BLUE_LIGHTER} />
      <Path d="M126 54c8-8 12-14 12-20a12 12 0 1 0-24 0c0 6 4 12 12 20Z" fill={COLORS.PINK} />
      <Circle cx={126} cy={34} r={4.5} fill={COLORS.WHITE} />
      <Path d="M30 133h100" stroke={COLORS.BLUE_LIGHT} strokeWidth={4} strokeLinecap="round" />
      <G transform="translate(12 10) scale(0.85)">
        <RiderOnScooter />
      </G>
    </Svg>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[3] },
  panel: { gap: SPACERS[3] },
});
