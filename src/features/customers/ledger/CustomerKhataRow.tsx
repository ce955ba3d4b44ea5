import { StyleSheet, View } from 'react-native';
import type { CustomerRecord } from '@/core/api/types/customers';
import { rupees } from '@/core/helpers/rupees';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { InitialsBadge, lettersOf } from '@/ui/InitialsBadge';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

export function CustomerKhataRow({ customer }: { customer: CustomerRecord }) {
  const navigator = useNavigator();
  const text = useText();
  const { id, name, nickName, phoneNumber, orderCount, orderValue } = customer;
  const displayName = nickName?.trim() || name?.trim() || String(phoneNumber ?? '');
  const orders = `${orderCount ?? 0} ${text('ORDERS')}`;

  function open() {
    navigator.navigate('SalesKhata', { customer });
    trackTap({
      button: buttonNames.SALES_KHATA,
      screen: screenNames.CUSTOMER_KHATA,
      customerId: id,
      customerName: name,
      customerPhone: phoneNumber,
    });
  }

  return (
    <Touchable style={styles.row} onPress={open}>
      <InitialsBadge letters={lettersOf(displayName)} picture={customer.profileImage} />
      <View style={styles.words}>
        <AppText weight="BOLD" numberOfLines={1}>
          {displayName}
        </AppText>
        <AppText size="MD" color="BLACK_LIGHTER">
          {orderCount ? `${orders} · ${rupees(orderValue)}` : orders}
        </AppText>
      </View>
      <ChevronRightIcon width={20} height={20} color={COLORS.BLACK_LIGHTER} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[3],
    paddingVertical: SPACERS[3],
    paddingHorizontal: SPACERS[4],
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHTER,
  },
  words: { flex: 1 },
});
