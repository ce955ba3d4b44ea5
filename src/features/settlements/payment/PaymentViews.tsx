import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { CheckCircleIcon } from '@/ui/drawings/CheckCircleIcon';
import { ClockIcon } from '@/ui/drawings/ClockIcon';
import { CloseCircleIcon } from '@/ui/drawings/CloseCircleIcon';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Spinner } from '@/ui/Spinner';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { usePaymentStyles } from './usePaymentStyles';

export function PaymentProcessingView() {
  const text = useText();
  const looks = usePaymentStyles();
  return (
    <View style={looks.middle}>
      <Spinner size={180} color="ORANGE" style={StyleSheet.absoluteFill} />
      <AppText size="SM" weight="BLACK" color="ORANGE">
        {text('PROCESSING')}
      </AppText>
    </View>
  );
}

interface SuccessProps {
  /** In paise. Missing if the marketplace doesn't send the amount. */
  amountReceived?: number | null;
  reset: () => void;
}

export function PaymentSuccessView({ amountReceived, reset }: SuccessProps) {
  const text = useText();
  const looks = usePaymentStyles();
  return (
    <>
      <View style={looks.middle}>
        <CheckCircleIcon width={72} height={72} />
        <AppText
          size="LG"
          weight="BOLD"
          align="center"
          role="alert"
        >{`${text('PAYMENT_COMPLETE')}!`}</AppText>
        {typeof amountReceived === 'number' && (
          <AppText size="MD" align="center">
            {text('PAYMENT_COMPLETE_1')}
            <AppText size="MD" weight="BOLD">{` Rs.${amountReceived / 100}`}</AppText>
            {'.\u00a0\u00a0'}
          </AppText>
        )}
        <AppText size="MD" align="center">
          {text('PAYMENT_COMPLETE_2')}
        </AppText>
      </View>
      <View style={looks.buttons}>
        <OutlinedButton
          isLarge
          color="GREEN_DARK_1"
          label={text('DONE')}
          style={looks.button}
          onPress={reset}
        />
      </View>
    </>
  );
}

interface FailedProps {
  /** The payment may have succeeded, so the view must not call it failed. */
  isUnconfirmed: boolean;
  reset: () => void;
  retry: () => void;
}

export function PaymentFailedView({ isUnconfirmed, reset, retry }: FailedProps) {
  const text = useText();
  const looks = usePaymentStyles();
  return (
    <>
      {isUnconfirmed ? (
        <View style={looks.middle}>
          <ClockIcon width={64} height={64} color={COLORS.ORANGE} />
          <AppText weight="BOLD" align="center" role="alert">
            {text('PAYMENT_BEING_CONFIRMED')}
          </AppText>
        </View>
      ) : (
        <View style={looks.middle}>
          <CloseCircleIcon width={64} height={64} fill={COLORS.RED_NEW} />
          <AppText
            size="LG"
            weight="BOLD"
            align="center"
            role="alert"
          >{`${text('PAYMENT_FAILED')}!`}</AppText>
          <AppText size="MD" align="center">
            {text('PAYMENT_FAILED_DESC')}
          </AppText>
        </View>
      )}
      <View style={looks.buttons}>
        <OutlinedButton
          isLarge
          label={text('GO_BACK').toUpperCase()}
          style={[looks.button, looks.plainButton]}
          onPress={reset}
        />
        <Button color="BLUE" label={text('RETRY').toUpperCase()} style={looks.wideButton} onPress={retry} />
      </View>
    </>
  );
}
