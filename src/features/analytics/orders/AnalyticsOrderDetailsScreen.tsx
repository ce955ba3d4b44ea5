import { ScrollView, View } from 'react-native';
import { getNewCustomers, getTopCustomers } from '@/core/api/analyticsApi';
import type { AnalyticsCustomer } from '@/core/api/types/analytics';
import { useRequest } from '@/core/hooks/useRequest';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { useText } from '@/ui/useText';
import { AnalyticsCard } from '../common/AnalyticsCard';
import { CardButton } from '../common/CardButton';
import { DetailPage } from '../common/DetailPage';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';
import { useRange } from '../common/useRange';
import { AnalyticsCustomerRow, customerSection } from './AnalyticsCustomerRow';

/** The new and the top customers of the period. The page's spinner and error depend on the new customers alone. */
export function AnalyticsOrderDetailsScreen() {
  const styles = useAnalyticsStyles();
  const text = useText();
  const query = useRange();
  const newCustomers = useRequest({
    query,
    load: (range, signal) => getNewCustomers('GET', {}, range, signal),
  });
  const topCustomers = useRequest({
    query,
    load: (range, signal) => getTopCustomers('GET', {}, range, signal),
  });

  function retry() {
    newCustomers.retry();
    topCustomers.reload();
  }

  return (
    <DetailPage
      title={text('ORDER_DETAILS')}
      screen="Order Details"
      isLoading={newCustomers.state.kind === 'loading'}
      hasFailed={newCustomers.hasFailed}
      onRetry={retry}
    >
      <ScrollView contentContainerStyle={styles.blocks}>
        <Customers title={text('NEW_CUSTOMERS')} customers={newCustomers.data?.results} isNewCustomer />
        <Customers
          title={text('TOP_CUSTOMERS')}
          customers={topCustomers.data?.results}
          isNewCustomer={false}
        />
      </ScrollView>
    </DetailPage>
  );
}

interface CustomersProps {
  title: string;
  customers: AnalyticsCustomer[] | null | undefined;
  isNewCustomer: boolean;
}

function Customers({ title, customers, isNewCustomer }: CustomersProps) {
  const text = useText();
  const track = useAnalyticsEvents();
  const navigator = useNavigator();
  if (!customers?.length) return null;

  function openLedger() {
    navigator.navigate('CustomerKhata');
    track(engagementEvents.ANALYTICS_CTA_CLICKED, {
      Section: customerSection(isNewCustomer),
      CTA_Clicked: 'Customer Khata',
    });
  }

  return (
    <AnalyticsCard title={title}>
      <View>
        {customers.map((customer, index) => (
          <AnalyticsCustomerRow
            key={customer.customerId}
            customer={customer}
            border={index < customers.length - 1}
            isNewCustomer={isNewCustomer}
          />
        ))}
      </View>
      <CardButton label={text('SEE_ALL').toUpperCase()} color="BLUE" onPress={openLedger} />
    </AnalyticsCard>
  );
}
