import { FlashList } from '@shopify/flash-list';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { Spinner } from '@/ui/Spinner';
import { customerStyles } from '../common/customerStyles';
import { CustomerOrderRow } from './CustomerOrderRow';
import { useCustomerDetails } from './useCustomerDetails';

/** All open or all closed orders of one customer. */
export function CustomerOrderListScreen() {
  const navigator = useNavigator();
  const { orderStatus, customerPhoneNumber } = useRouteParams<'CustomerOrderList'>();
  const leave = () => backHandler(navigator);
  const { status, customer, load } = useCustomerDetails({ phoneNumber: customerPhoneNumber, leave });
  const isOpenGroup = orderStatus === 'Open';
  const title = isOpenGroup ? 'Open Orders' : 'Closed Orders';

  return (
    <Page screen={title} pageTitle={title} ground="GREY_LIGHTER">
      {status === 'loading' && <Spinner style={customerStyles.fill} />}
      {status === 'failed' && <ErrorRetry showImage handleRetry={load} />}
      {customer && (
        <FlashList
          data={(isOpenGroup ? customer.openOrders : customer.closedOrders) ?? []}
          keyExtractor={({ orderId }) => String(orderId)}
          renderItem={({ item }) => <CustomerOrderRow order={item} customerDetails={customer} />}
        />
      )}
    </Page>
  );
}
