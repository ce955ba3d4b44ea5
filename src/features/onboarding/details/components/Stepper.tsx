import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { TickIcon } from '@/ui/drawings/TickIcon';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { onboardingStyles } from '../../onboardingStyles';
import { registrationSteps } from '../../registrationSteps';

/**
 * Progress of the registration. The last step shows a tick as soon as it is reached, since the retailer has
 * nothing to do in it.
 */
export function Stepper({ step }: { step: 2 | 3 }) {
  const styles = onboardingStyles();
  const text = useText();
  const isDone = (number: number) => number < step || number === registrationSteps.length;
  const isReached = (number: number) => number <= step;
  const column = { width: styles.stepCounter.width + styles.stepperLine.width };

  return (
    <View style={[styles.paddingV3, looks.edge]}>
      <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentCenter]}>
        {registrationSteps.map((title, index) => (
          <View key={title} style={[styles.flexRow, styles.alignItemsCenter]}>
            {index > 0 && <View style={[styles.stepperLine, isDone(index) && styles.backgroundColorPink]} />}
            <View style={isReached(index + 1) ? styles.stepCounter : styles.stepCounterInProgress}>
              {isReached(index + 1) && isDone(index + 1) ? (
                <TickIcon width={20} height={20} color={COLORS.WHITE} strokeWidth={2.5} />
              ) : (
                <AppText size="MD" weight="BOLD" color={isReached(index + 1) ? 'WHITE' : 'BLACK'}>
                  {index + 1}
                </AppText>
              )}
            </View>
          </View>
        ))}
      </View>
      <View style={[styles.flexRow, styles.justifyContentCenter, styles.marginTop1]}>
        {registrationSteps.map((title, index) => (
          <View key={title} style={[column, styles.alignItemsCenter]}>
            <AppText
              size="SM"
              align="center"
              color={isReached(index + 1) ? 'PINK' : 'BLACK'}
              aria-current={index + 1 === step ? 'step' : undefined}
              style={styles.stepLabel}
            >
              {text(title)}
            </AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

const looks = StyleSheet.create({ edge: { borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHT } });
