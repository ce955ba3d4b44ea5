import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/api/types/orders';
import { rupees } from '@/core/helpers/rupees';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import type { OrderDialog } from '../details/orderWork';
import { BillRow } from './BillRow';
import { Section } from './Section';

interface Props {
  order: Order;
  openDialog: (dialog: OrderDialog) => void;
  /** Shows only the explanation of the earning, for an order that the shop hasn't taken yet. */
  isBrief?: boolean;
}

/** The customer's bill and the shop's earning. Amounts of 0 are left out. */
export function OrderBill({ order, openDialog, isBrief = false }: Props) {
  const text = useText();
  const payment = order.payment ?? {};
  const platformFee = payment.platformFee?.finalValueAndGst;
  const isPlain =
    !payment.valueOfferDiscount && !payment.couponDiscount && !payment.deliveryAmount && !platformFee;
  const explain = (kind: 'value offer' | 'delivery fee' | 'platform fee') =>
    isBrief ? undefined : () => openDialog({ kind });
  return (
    <Section title={text('BILL_DETAILS')}>
      {!!payment.billBeforeDiscount && !(isBrief && isPlain) && (
        <BillRow label={text('ITEM_TOTAL')} amount={rupees(payment.billBeforeDiscount)} />
      )}
      {!!payment.valueOfferDiscount && (
        <BillRow
          label={`${text('VALUE_OFFER')} ${text('DISCOUNT')}`}
          amount={`-${rupees(payment.valueOfferDiscount)}`}
          amountColor="GREEN_DARK_1"
          onInfo={explain('value offer')}
        />
      )}
      {!!payment.couponDiscount && (
        <BillRow
          label={`${text('COUPON')} ${text('DISCOUNT')}`}
          amount={`-${rupees(payment.couponDiscount)}`}
          amountColor="GREEN_DARK_1"
        />
      )}
      {!!payment.deliveryAmount && (
        <BillRow
          label={text('DELIVERY_FEE')}
          amount={`+${rupees(payment.deliveryAmount)}`}
          onInfo={explain('delivery fee')}
        />
      )}
      {!!platformFee && (
        <BillRow
          label={text('PLATFORM_FEE')}
          amount={`+${rupees(platformFee)}`}
          onInfo={explain('platform fee')}
        />
      )}
      <BillRow
        label={text('CUSTOMER_TO_PAY')}
        amount={rupees(order.totalBill)}
        weight="BOLD"
        labelColor="PINK"
        amountColor="PINK"
      />
      <View style={styles.line} />
      <BillRow
        label={text('TOTAL_EARNING')}
        amount={rupees(payment.totalEarning)}
        labelColor="BLUE"
        amountColor="BLUE"
        onInfo={() => openDialog({ kind: 'total earning' })}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, marginVertical: SPACERS[2], backgroundColor: COLORS.GREY_LIGHT },
});
