import { View } from 'react-native';
import type { AnalyticsCustomer } from '@/core/api/types/analytics';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { lettersOf } from '@/ui/InitialsBadge';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { metric, wordFor } from '../common/figures';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';

/** The names of the two customer lists in tracking events. */
export const customerSection = (isNewCustomer: boolean) =>
  isNewCustomer ? 'New Customers' : 'Top Customers';

interface Props {
  customer: AnalyticsCustomer;
  /** Draws a line below the row. */
  border: boolean;
  isNewCustomer?: boolean;
}

export function AnalyticsCustomerRow({ customer, border, isNewCustomer = false }: Props) {
  const styles = useAnalyticsStyles();
  const text = useText();
  const track = useAnalyticsEvents('Customer Khata');
  const navigator = useNavigator();
  const { customerId, name, phoneNumber, profilePicture, orderCount, revenueCount, savings } = customer;
  const orders = `${orderCount ?? 0} ${text(wordFor(orderCount, 'ORDER', 'ORDERS'))}`;

  function openOrders() {
    navigator.navigate('SalesKhata', { customer: { id: customerId, name, phoneNumber } });
    track(engagementEvents.ANALYTICS_CTA_CLICKED, {
      Section: customerSection(isNewCustomer),
      Customer_Name: name,
      Customer_Id: customerId,
      Total_Orders: orderCount,
      Total_Savings: savings,
      CTA_Clicked: 'Order_View_Details',
    });
  }

  const initials = (
    <AppText weight="BOLD" color="BLUE">
      {lettersOf(name ?? '')}
    </AppText>
  );
  return (
    <Touchable style={[styles.line, styles.paddingV3, border && styles.borderBottom1]} onPress={openOrders}>
      <AppImage source={profilePicture} label="" placeholder={initials} style={styles.customerImage} />
      <View style={styles.flex1}>
        <AppText size="MD" weight="BOLD" numberOfLines={1}>
          {name}
        </AppText>
        <AppText size="SM" color="BLACK_LIGHTER">
          {`${orders} (₹${metric(revenueCount)}) · ₹${metric(savings)} ${text('SAVINGS')}`}
        </AppText>
      </View>
      <ChevronRightIcon width={20} height={20} color={COLORS.BLACK_LIGHTER} />
    </Touchable>
  );
}
