import { ScrollView, StyleSheet } from 'react-native';
import type { CustomerDetailsRecord } from '@/core/api/types/customers';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents } from '@/core/services/eventNames';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { Spinner } from '@/ui/Spinner';
import { SPACERS } from '@/ui/theme';
import { customerStyles } from '../common/customerStyles';
import { useCustomerSheets } from '../messages/useCustomerSheets';
import { CustomerAppreciations } from './CustomerAppreciations';
import { CustomerDetailsHeader } from './CustomerDetailsHeader';
import { CustomerOrdersSection } from './CustomerOrdersSection';
import { CustomerStatsCard } from './CustomerStatsCard';
import { useCustomerDetails } from './useCustomerDetails';

const TITLE = 'Customer Details';
const FALLBACK = 'Customers';

function logOpened(customer: CustomerDetailsRecord) {
  logEvent(engagementEvents.CUSTOMER_DETAILS, {
    name: customer.name,
    last_order_on: customer.lastOrderOn || 'NA',
    type: customer.customerType,
    note: customer.messageNote,
    message_state: customer.isMessageDisable ? 'blocked' : 'open',
    number_of_reviews_given: customer.appreciations?.length || '0',
  });
}

export function CustomerDetailsScreen() {
  const navigator = useNavigator();
  const { phoneNumber } = useRouteParams<'CustomerDetails'>();
  const leave = () => backHandler(navigator, FALLBACK);
  const { status, customer, load } = useCustomerDetails({ phoneNumber, leave, onLoaded: logOpened });
  const { sheet, openSheet } = useCustomerSheets(load);

  return (
    <Page screen={TITLE} pageTitle={TITLE} fallback={FALLBACK}>
      {status === 'loading' && <Spinner style={customerStyles.fill} />}
      {status === 'failed' && <ErrorRetry showImage handleRetry={load} />}
      {customer && (
        <ScrollView contentContainerStyle={styles.blocks}>
          <CustomerDetailsHeader
            customer={customer}
            onNote={() => openSheet('note', customer)}
            onMessage={() => openSheet('message', customer)}
          />
          <CustomerStatsCard customer={customer} onMessage={() => openSheet('message', customer)} />
          <CustomerAppreciations customer={customer} onAskForRating={() => openSheet('rating', customer)} />
          <CustomerOrdersSection customer={customer} />
        </ScrollView>
      )}
      {sheet}
    </Page>
  );
}

const styles = StyleSheet.create({ blocks: { gap: SPACERS[5], paddingBottom: SPACERS[6] } });
