import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BrandOrderDetails } from '@/core/api/types/marketplace';
import { getRetailerAddressString } from '@/core/helpers/addresses';
import { formatDateToTodayTomorrow } from '@/core/helpers/formatDateToTodayTomorrow';
import { useToday } from '@/core/hooks/useToday';
import type { Id } from '@/core/navigation/routes';
import { AppText } from '@/ui/AppText';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { BillDetails } from '../cart/BillDetails';
import { Block } from '../cart/Block';
import { BrandOfferCard } from '../cart/BrandOfferCard';
import { CartProductRow } from '../cart/CartProductRow';
import { OrderStatusTimeline } from './OrderStatusTimeline';

interface Props {
  orderId: Id;
  order: BrandOrderDetails;
  /** What the retailer has to do for this order, shown below its status steps. */
  children: ReactNode;
}

export function OrderContent({ orderId, order, children }: Props) {
  const text = useText();
  const today = useToday();
  const { brand, payment } = order;
  const billDetails = {
    itemTotal: payment?.billBeforeDiscount,
    deliveryFee: { amount: payment?.deliveryAmount },
    discount: payment?.overallDiscount,
    totalAmount: payment?.amountPayable,
    totalPaid: payment?.amountPaid,
    pendingAmount: payment?.amountPending,
  };
  const summary = [
    [text('ORDER_NO'), `#${orderId}`],
    [text('PAYMENT_MODE'), text(payment?.mode === 'CASH' ? 'CASH_ON_DELIVERY' : 'ONLINE_PAYMENT')],
    [text('DATE'), formatDateToTodayTomorrow(order.createdAt ?? '', today)],
    [text('ADDRESS'), getRetailerAddressString(order.deliveryAddress)],
  ];

  return (
    <>
      <Block>
        <AppText size="LG" weight="BOLD">{`${brand?.name ?? ''}( #${brand?.id ?? ''})`}</AppText>
        <AppText size="SM" weight="BOLD">{`${order.productCount ?? 0}\u00a0${text('ITEMS')}`}</AppText>
      </Block>
      <OrderStatusTimeline orderHistory={order.statusTimeline ?? []} />
      {children}
      <Block heading={text('ORDER_DETAILS')}>
        {order.retailerProducts?.map((line) => (
          <CartProductRow
            key={line.productId}
            isOrderDetailsProduct
            product={{ ...line, brandId: brand?.id ?? '' }}
          />
        ))}
        {order.appliedOffers?.map((offer) => (
          <BrandOfferCard key={offer.id} isOrderPage offer={{ ...offer, isApplied: true }} />
        ))}
      </Block>
      <BillDetails billDetails={billDetails} />
      <Block heading={text('ORDER_SUMMARY')}>
        {summary.map(([name, value]) => (
          <View key={name} style={styles.row}>
            <AppText size="SM" color="BLACK_LIGHTER" style={styles.name}>
              {name}
            </AppText>
            <AppText size="SM" weight="BOLD" align="right" style={styles.value}>
              {value}
            </AppText>
          </View>
        ))}
      </Block>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACERS[2] },
  name: { flex: 4 },
  value: { flex: 6 },
});
