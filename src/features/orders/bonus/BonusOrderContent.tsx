import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/api/types/orders';
import { AppText } from '@/ui/AppText';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { OrderBill } from '../components/OrderBill';
import { OrderOverview } from '../components/OrderOverview';
import { Section } from '../components/Section';
import { lineKeys } from '../lines/orderLines';
import { BonusOrderProductRow } from './BonusOrderProductRow';
import { useBonusOrderMeta } from './useBonusOrderMeta';

interface Props {
  order: Order;
  /** Opens the explanation of the total earning. */
  onEarningInfo: () => void;
}

/** The details of a bonus order, shown before the retailer grabs it. */
export function BonusOrderContent({ order, onEarningInfo }: Props) {
  const text = useText();
  const { meta, say } = useBonusOrderMeta();
  const products = order.retailer_products ?? [];
  const keys = lineKeys(products);
  return (
    <View style={styles.ground}>
      <View style={styles.customer}>
        <OrderOverview
          order={{ ...order, deliveryMode: order.productTransferMode, isBonusOrder: true }}
          showPhoneNumber
        />
      </View>
      <OrderBill order={order} openDialog={onEarningInfo} isBrief />
      <Section title={text('PRODUCTS')}>
        {meta.orderCantAlterStr && (
          <AppText size="SM" weight="BOLD" color="WHITE" style={styles.banner}>
            {say(meta.orderCantAlterStr)}
          </AppText>
        )}
        {products.map((product, index) => (
          <BonusOrderProductRow key={keys[index]} product={product} />
        ))}
      </Section>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: COLORS.GREY_LIGHTER },
  customer: { backgroundColor: COLORS.WHITE },
  banner: { marginBottom: SPACERS[2], padding: SPACERS[2], borderRadius: 4, backgroundColor: COLORS.BLUE },
});
