import { ScrollView, View } from 'react-native';
import { formatDateToTodayTomorrow } from '@/core/helpers/formatDateToTodayTomorrow';
import { rupees } from '@/core/helpers/rupees';
import { useToday } from '@/core/hooks/useToday';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { CheckoutPage } from '@/ui/checkout/CheckoutPage';
import { FormField, TextField } from '@/ui/form/FormField';
import { Page } from '@/ui/Page';
import { useText } from '@/ui/useText';
import { PaymentFailedView, PaymentProcessingView, PaymentSuccessView } from './PaymentViews';
import { PURPOSE, usePayment } from './usePayment';
import { usePaymentStyles } from './usePaymentStyles';

export function PaymentScreen() {
  const navigator = useNavigator();
  const text = useText();
  const today = useToday();
  const looks = usePaymentStyles();
  const { paymentStatus: status, amount, hasAmount, changeAmount, start, retry, page } = usePayment();
  const leave = () => backHandler(navigator, 'Account');

  return (
    <Page isForm screen={screenNames.PAYMENT} pageTitle={text('MAKE_PAYMENT')}>
      {(status.kind === 'FORM' || status.kind === 'INITIATING') && (
        <>
          <ScrollView contentContainerStyle={looks.form} keyboardShouldPersistTaps="handled">
            <FormField label={text('PURPOSE_OF_PAYMENT')}>
              <AppText weight="BOLD">{PURPOSE}</AppText>
            </FormField>
            <TextField
              label={`${text('AMOUNT')} (₹)`}
              placeholder="00"
              keyboardType="number-pad"
              maxLength={6}
              editable={status.kind === 'FORM'}
              value={amount}
              onChangeText={changeAmount}
            />
          </ScrollView>
          {status.kind === 'FORM' && status.doubtful && (
            <AppText role="alert" color="RED" style={looks.note}>
              {text('PAYMENT_MAY_HAVE_LEFT', {
                amount: rupees((status.doubtful.amount ?? 0) / 100),
                time: formatDateToTodayTomorrow(status.doubtful.openAt, today),
              })}
            </AppText>
          )}
          <View style={looks.buttons}>
            <Button
              label={text('MAKE_PAYMENT')}
              disabled={!hasAmount}
              isBusy={status.kind === 'INITIATING'}
              style={looks.button}
              onPress={start}
            />
          </View>
        </>
      )}
      {status.kind === 'PROCESSING' && <PaymentProcessingView />}
      {status.kind === 'SUCCESS' && (
        <PaymentSuccessView amountReceived={status.amountReceived} reset={leave} />
      )}
      {status.kind === 'FAILED' && (
        <PaymentFailedView isUnconfirmed={status.isUnconfirmed} reset={leave} retry={retry} />
      )}
      <CheckoutPage page={page} />
    </Page>
  );
}
