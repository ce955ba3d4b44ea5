import { View } from 'react-native';
import type { Order } from '@/core/api/types/orders';
import { rupees } from '@/core/helpers/rupees';
import { AppText } from '@/ui/AppText';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { commonStyles } from '@/ui/styles/commonStyles';
import { useText } from '@/ui/useText';
import { BillRow } from '../components/BillRow';

interface Props {
  orderDetails: Order;
  showTotalEarningBreakup: boolean;
  togglePopup: () => void;
}

/** Breaks the customer's payment down into the shop's earning and the deductions. */
export function TotalEarningBreakupDialog({ orderDetails, showTotalEarningBreakup, togglePopup }: Props) {
  const text = useText();
  const { couponDiscount, thirdPartyDeliveryAmount, totalEarning } = orderDetails.payment ?? {};
  return (
    <NoticeDialog
      show={showTotalEarningBreakup}
      heading={`${text('TOTAL_EARNING')} ${text('BREAKUP')}`}
      onClose={togglePopup}
      buttons={[{ label: text('OKAY'), color: 'BLUE', onPress: togglePopup }]}
    >
      <View>
        <BillRow
          label={text('CUSTOMER_TO_PAY')}
          amount={rupees(orderDetails.totalBill)}
          amountColor="PINK"
          weight="BOLD"
        />
        {!!couponDiscount && (
          <BillRow
            label={`${text('COUPON')} ${text('DISCOUNT')}`}
            amount={`+${rupees(couponDiscount)}`}
            amountColor="GREEN_DARK_1"
            weight="BOLD"
          />
        )}
        {!!thirdPartyDeliveryAmount && (
          <BillRow
            label={text('THIRD_PARTY_DELIVERY')}
            amount={`-${rupees(thirdPartyDeliveryAmount)}`}
            weight="BOLD"
          />
        )}
        <View style={commonStyles.borderTop1} />
        <BillRow
          label={text('TOTAL_EARNING')}
          amount={rupees(totalEarning)}
          amountColor="BLUE"
          weight="BOLD"
        />
      </View>
      <AppText size="SM">{text('TOTAL_EARNING_BREAKUP_DESC')}</AppText>
    </NoticeDialog>
  );
}
