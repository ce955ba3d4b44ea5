import { StyleSheet, View } from 'react-native';
import type { BrandOrder } from '@/core/api/types/marketplace';
import { formatDateToTodayTomorrow } from '@/core/helpers/formatDateToTodayTomorrow';
import { rupees } from '@/core/helpers/rupees';
import { useToday } from '@/core/hooks/useToday';
import { useNavigator } from '@/core/navigation/routes';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { OrderProductThumbnails } from './OrderProductThumbnails';
import { orderStatusLine } from './orderStatusLine';

export function BrandOrderCard({ order }: { order: BrandOrder }) {
  const navigator = useNavigator();
  const text = useText();
  const today = useToday();
  const styles = useBrandOrderCardStyles();
  const status = orderStatusLine(order);

  return (
    <Touchable
      style={styles.card}
      onPress={() => navigator.navigate('MarketPlaceOrderDetails', { orderId: order.orderId })}
    >
      <View style={[styles.part, styles.band]}>
        <AppImage source={order.brand?.logoUrl} label="" contentFit="contain" style={styles.logo} />
        <View style={styles.words}>
          <AppText weight="BLACK">{order.brand?.name}</AppText>
          <AppText size="SM" color="GREEN_DARK_1">
            {formatDateToTodayTomorrow(order.createdAt ?? '', today)}
          </AppText>
        </View>
        <ChevronRightIcon color={COLORS.BLUE} />
      </View>
      <View style={styles.part}>
        <OrderProductThumbnails productImages={order.products} />
        <View style={styles.words}>
          <AppText size="MD">{`Order Id\u00a0#${order.orderId}`}</AppText>
          <AppText
            size="MD"
            color="BLACK_LIGHTER"
          >{`${order.productCount ?? 0}\u00a0${text('ITEMS')}`}</AppText>
          <AppText size="MD" weight="BLACK">
            {rupees(order.payment?.amountPayable)}
          </AppText>
          <AppText size="SM" weight="BLACK" color={status.color}>
            {status.words}
          </AppText>
        </View>
      </View>
    </Touchable>
  );
}

const looks = StyleSheet.create({
  card: {
    marginTop: SPACERS[3],
    marginHorizontal: SPACERS[4],
    borderRadius: SPACERS[4],
    backgroundColor: COLORS.WHITE,
  },
  part: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[3], padding: SPACERS[3] },
  band: { borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHT },
  logo: { width: 64, height: 64, borderRadius: 8 },
  words: { flex: 1 },
});
const useBrandOrderCardStyles = () => looks;
