/*
 * Lays out a bonus order from top to bottom: the order's overview, the bill, then the products.
 * Amounts are shown as the order gives them, and nothing is added up here. Wording that comes with
 * the bonus order's meta goes through `say`, the fixed labels through `text`.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { lineKeys } from '../orderLines';
import { rupees } from '../rupees';
import type { Order } from '../types';
import { useBonusOrderMeta } from '../useBonusOrderMeta';
import { BillRow } from './BillRow';
import { BonusOrderProductRow } from './BonusOrderProductRow';
import { OrderOverview } from './OrderOverview';

interface Props {
  order: Order;
  /** Asks what the total earning is made of. */
  onEarningInfo: () => void;
}

/** What the retailer has to know before grabbing a bonus order. */
export function BonusOrderContent({ order, onEarningInfo }: Props) {
  const text = useText();
  const { meta, say } = useBonusOrderMeta();
  // An order without payment leaves all of these undefined, so the optional rows fall away. The
  // customer's total and the earning keep their rows.
  const { billBeforeDiscount, valueOfferDiscount, couponDiscount, deliveryAmount, totalEarning } =
    order.payment ?? {};
  const products = order.retailer_products ?? [];
  // Made from the whole list at once and matched by index below, so both have to keep the same
  // order.
  const keys = lineKeys(products);
  // The item total appears only when a discount or a fee makes it differ from what the customer
  // pays. With a bill of 500, a coupon of 50 and a delivery fee of 20, the rows read 500, -50 and
  // +20, followed by `order.totalBill`. With none of these, the bill starts at the customer's
  // total. The `!!` matters: a bare 0 would be handed to React Native as text outside a text
  // element, which it rejects.
  return (
    <>
      <OrderOverview order={{ ...order, deliveryMode: order.productTransferMode }} showPhoneNumber />
      <View style={styles.section}>
        <AppText weight="BLACK" role="heading" aria-level={3}>
          {text('BILL_DETAILS')}
        </AppText>
        {!!(couponDiscount || deliveryAmount || valueOfferDiscount) && (
          <BillRow label={text('ITEM_TOTAL')} amount={rupees(billBeforeDiscount)} />
        )}
        {!!valueOfferDiscount && (
          <BillRow
            label={`${text('VALUE_OFFER')} ${text('DISCOUNT')}`}
            amount={`-${rupees(valueOfferDiscount)}`}
            amountColor="GREEN_DARK_1"
          />
        )}
        {!!couponDiscount && (
          <BillRow
            label={`${text('COUPON')} ${text('DISCOUNT')}`}
            amount={`-${rupees(couponDiscount)}`}
            amountColor="GREEN_DARK_1"
          />
        )}
        {!!deliveryAmount && <BillRow label={text('DELIVERY_FEE')} amount={`+${rupees(deliveryAmount)}`} />}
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
          amount={rupees(totalEarning)}
          amountColor="BLUE"
          onInfo={onEarningInfo}
        />
      </View>
      <View style={styles.section}>
        <AppText weight="BLACK" role="heading" aria-level={3}>
          {text('PRODUCTS')}
        </AppText>
        {meta.orderCantAlterStr && (
          <AppText size="SM" weight="BOLD" color="WHITE" style={styles.banner}>
            {say(meta.orderCantAlterStr)}
          </AppText>
        )}
        {products.map((product, index) => (
          <BonusOrderProductRow key={keys[index]} product={product} />
        ))}
      </View>
    </>
  );
}

/**
 * `line` is a plain view one unit high that parts the customer's bill from the retailer's earning.
 */
const styles = StyleSheet.create({
  section: { padding: SPACERS[4], borderTopWidth: SPACERS[2], borderColor: COLORS.GREY_LIGHTER },
  line: { height: 1, marginVertical: SPACERS[2], backgroundColor: COLORS.GREY_LIGHT },
  banner: {
    marginVertical: SPACERS[2],
    padding: SPACERS[2],
    borderRadius: 4,
    backgroundColor: COLORS.BLUE,
  },
});
