import { StyleSheet, View } from 'react-native';
import { rupees } from '@/core/helpers/rupees';
import { AppText } from '@/ui/AppText';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { Block } from './Block';

type Amount = number | null | undefined;

interface Props {
  billDetails: {
    itemTotal: Amount;
    deliveryFee: { amount: Amount };
    discount: Amount;
    totalAmount: Amount;
    totalPaid?: Amount;
    pendingAmount?: Amount;
  };
}

/** The bill of a cart or an order. */
export function BillDetails({ billDetails }: Props) {
  const text = useText();
  const styles = useBillDetailsStyles();
  const { itemTotal, deliveryFee, discount, totalAmount, totalPaid, pendingAmount } = billDetails;

  const row = (label: string, amount: Amount, size: 'SM' | 'MD' = 'SM') => (
    <View style={styles.row}>
      <AppText size={size} weight={size === 'MD' ? 'BOLD' : 'NORMAL'} style={styles.label}>
        {label}
      </AppText>
      <AppText size={size} weight="BOLD">
        {rupees(amount)}
      </AppText>
    </View>
  );

  return (
    <Block heading={text('BILL_DETAILS')}>
      <View style={styles.group}>
        {row(`${text('ITEM_TOTAL')} (${text('INCLUSIVE_OF_ALL_TAXES')})`, itemTotal)}
        {Boolean(deliveryFee.amount) && row(text('DELIVERY_FEE'), deliveryFee.amount)}
      </View>
      {Boolean(discount) && <View style={styles.group}>{row(text('DISCOUNT'), discount)}</View>}
      <View style={styles.group}>{row(text('TOTAL_AMOUNT'), totalAmount, 'MD')}</View>
      {Boolean(totalPaid || pendingAmount) && (
        <>
          {row(text('TOTAL_PAID'), totalPaid)}
          {row(text('PENDING_PAYMENT'), pendingAmount)}
        </>
      )}
    </Block>
  );
}

const looks = StyleSheet.create({
  group: { gap: SPACERS[2], paddingBottom: SPACERS[2], borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHT },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  label: { flex: 1 },
});
const useBillDetailsStyles = () => looks;
