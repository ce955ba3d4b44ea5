import { ScrollView, StyleSheet, View } from 'react-native';
import { useRouteParams } from '@/core/navigation/routes';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { CheckoutPage } from '@/ui/checkout/CheckoutPage';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Spinner } from '@/ui/Spinner';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { Block } from '../cart/Block';
import { MarketplacePage } from '../MarketplacePage';
import { marketplaceScreens } from '../marketplaceEvents';
import { OrderContent } from './OrderContent';
import { OrderReceiveDialog } from './OrderReceiveDialog';
import { useBrandOrder } from './useBrandOrder';

export function MarketPlaceOrderDetailsScreen() {
  const text = useText();
  const styles = useBrandOrderDetailsStyles();
  const { orderId = '' } = useRouteParams<'MarketPlaceOrderDetails'>();
  const details = useBrandOrder(orderId);
  const order = details.order.kind === 'ready' ? details.order.data.data : null;
  // Less than nothing is pending after two phones have paid for the same order.
  const pending = Math.max(0, order?.payment?.amountPending ?? 0);
  const days = order?.completePaymentDueInDays;

  return (
    <MarketplacePage
      screen={marketplaceScreens.MARKETPLACE_ORDER_DETAILS}
      pageTitle={text('ORDER_DETAILS')}
      fallback="MarketPlaceOrders"
    >
      {details.order.kind === 'loading' && <Spinner style={styles.loading} />}
      {details.order.kind === 'failed' && <ErrorRetry showImage handleRetry={details.reload} />}
      {order && (
        <ScrollView refreshControl={<PullToRefresh refreshing={false} onRefresh={details.reload} />}>
          <OrderContent orderId={orderId} order={order}>
            {order.brandStatus === 'DELIVERED' && order.storeStatus === 'PENDING' && (
              <Block heading="Order Delivered, please select an option:">
                <View style={styles.decisions}>
                  <View style={styles.half}>
                    <OutlinedButton
                      color="RED"
                      label={text('REJECT').toUpperCase()}
                      onPress={() => details.askReceipt('REJECTED')}
                    />
                  </View>
                  <View style={styles.half}>
                    <Button
                      label={text('ACCEPT').toUpperCase()}
                      textStyles={{ size: 'SM' }}
                      style={styles.accept}
                      onPress={() => details.askReceipt('ACCEPTED')}
                    />
                  </View>
                </View>
              </Block>
            )}
            {order.storeStatus === 'REJECTED' && (
              <Block>
                <AppText weight="BLACK" color="RED" align="center">
                  Order Rejected
                </AppText>
                {Boolean(order.orderMessage) && (
                  <AppText
                    size="MD"
                    color="RED"
                    align="center"
                  >{`Reason:\u00a0${order.orderMessage}`}</AppText>
                )}
              </Block>
            )}
            {pending > 0 && (
              <Block>
                <AppText size="MD" weight="BOLD" color="RED" align="center">
                  {days
                    ? `Pay pending amount of ₹${pending} within ${days} days.`
                    : `Payment overdue of ₹${pending}`}
                </AppText>
                <Button color="BLUE" label="PAY NOW" isBusy={details.isPaying} onPress={details.pay} />
                {details.isUnconfirmed && (
                  <AppText role="alert" size="SM" color="BLUE" align="center">
                    {text('BRAND_PAYMENT_UNCONFIRMED')}
                  </AppText>
                )}
              </Block>
            )}
          </OrderContent>
        </ScrollView>
      )}
      <OrderReceiveDialog
        {...details.receipt}
        rejectReasons={order?.rejectReasons ?? []}
        onSubmit={details.decide}
        onClose={details.closeReceipt}
      />
      <CheckoutPage page={details.page} />
    </MarketplacePage>
  );
}

const looks = StyleSheet.create({
  loading: { padding: SPACERS[6] },
  decisions: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[3] },
  half: { flex: 1 },
  accept: { minHeight: 44, backgroundColor: COLORS.GREEN_DARK },
});
const useBrandOrderDetailsStyles = () => looks;
