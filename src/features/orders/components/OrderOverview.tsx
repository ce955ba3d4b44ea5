import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { OrderSummary } from '@/core/api/types/orders';
import { convertDateToDaysAgo } from '@/core/helpers/dateTexts';
import { rupees } from '@/core/helpers/rupees';
import { useToday } from '@/core/hooks/useToday';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { PaidStampIcon } from '@/ui/drawings/PaidStampIcon';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useOrderListStyles } from '../list/useOrderListStyles';
import { CustomerPicture } from './CustomerPicture';

const DOT = '  ·  ';

interface Props {
  order: OrderSummary;
  showPhoneNumber?: boolean;
  /** Shows an arrow, for an overview that opens the order. */
  showChevron?: boolean;
  /** Shown below the order's age. */
  mark?: ReactNode;
  /** Shown below the order's data. */
  children?: ReactNode;
}

/** An order at a glance: customer, amount, payment, delivery and age. */
export function OrderOverview({ order, showPhoneNumber, showChevron, mark, children }: Props) {
  const styles = useOrderListStyles();
  const text = useText();
  const today = useToday();
  const { customer, payment } = order;
  const productCount = order.productCount ?? 0;
  const date = order.createdAt || order.createdOn;
  const amount = rupees(order.totalBill || payment?.payableAmount);
  const summary = [`${productCount} ${text('ITEMS')}`, amount, payment?.mode];
  return (
    <View style={styles.overview}>
      <CustomerPicture customer={customer} />
      <View style={styles.overviewLines}>
        {order.isBonusOrder && (
          <View style={styles.bonusChip}>
            <AppText size="XS" weight="BOLD" color="WHITE" align="center">
              {text('BONUS_ORDER_STR').toUpperCase()}
            </AppText>
          </View>
        )}
        <AppText size="SM" weight="BOLD" numberOfLines={2}>
          {customer?.name?.trim().replace(/\s+/g, ' ') || 'User'}
        </AppText>
        {showPhoneNumber && !!customer?.phoneNumber && (
          <AppText size="SM">{`+91 ${customer.phoneNumber}`}</AppText>
        )}
        <AppText size="SM">{summary.filter(Boolean).join(DOT)}</AppText>
        <AppText size="SM" color="BLACK_LIGHTER">
          {`#${order.id ?? order.orderId}${DOT}`}
          <AppText size="SM" color="PINK">
            {text(order.deliveryMode === 'STORE PICKUP' ? 'PICKUP' : 'DELIVERY')}
          </AppText>
        </AppText>
        {children}
      </View>
      <View style={styles.overviewEnd}>
        <View style={styles.age}>
          <AppText size="SM" color="BLACK_LIGHTER">
            {date && convertDateToDaysAgo(date, today)}
          </AppText>
          {showChevron && <ChevronRightIcon width={12} height={12} color={COLORS.BLACK_LIGHTER} />}
        </View>
        {mark}
        {payment?.status === 'PAID' && <PaidStampIcon style={styles.paidStamp} />}
      </View>
    </View>
  );
}
