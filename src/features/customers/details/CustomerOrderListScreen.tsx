import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { AppHeader } from '@/ui/AppHeader';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Spinner } from '@/ui/Spinner';
import { COLORS } from '@/ui/theme';
import { customerStyles } from '../common/customerStyles';
import { CustomerOrderRow } from './CustomerOrderRow';
import { useCustomerDetails } from './useCustomerDetails';

/** All the open or all the closed orders of one customer. */
export function CustomerOrderListScreen() {
  const navigator = useNavigator();
  const { orderStatus, customerPhoneNumber } = useRouteParams<'CustomerOrderList'>();
  const leave = () => backHandler(navigator);
  const { status, customer, load } = useCustomerDetails({ phoneNumber: customerPhoneNumber, leave });
  const isOpenGroup = orderStatus === 'Open';
  const title = isOpenGroup ? 'Open Orders' : 'Closed Orders';

  return (
    <View style={styles.page}>
      <AppHeader screen={title} pageTitle={title} videoHeading={title} onPageBack={leave} />
      {status === 'loading' && <Spinner style={customerStyles.fill} />}
      {status === 'failed' && <ErrorRetry showImage handleRetry={load} />}
      {customer && (
        <FlashList
          data={(isOpenGroup ? customer.openOrders : customer.closedOrders) ?? []}
          keyExtractor={({ orderId }) => String(orderId)}
          renderItem={({ item }) => <CustomerOrderRow order={item} customerDetails={customer} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER } });
