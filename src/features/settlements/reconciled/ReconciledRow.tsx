/*
 * Draws one payment of a transfer: who paid, the amounts that led to the total, its status and its
 * date. Money and status come from `payment`, while name, picture and date come from `order`,
 * which may be absent. Pressing the row or the name opens the order's details. Pressing the fee's
 * label calls back to the parent, which owns the explaining dialog.
 */
import { StyleSheet, View } from 'react-native';
import type { ReconciledOrder, ReconciledPayment } from '@/core/api/types/settlements';
import { convertDateToDaysAgo } from '@/core/helpers/dateTexts';
import { rupees } from '@/core/helpers/rupees';
import { useToday } from '@/core/hooks/useToday';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { InfoIcon } from '@/ui/drawings/InfoIcon';
import { lettersOf } from '@/ui/InitialsBadge';
import { Touchable } from '@/ui/Touchable';
import { COLORS, type FontName, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/**
 * `order` is optional because the parent looks it up by position and may find nothing there. The
 * row then still works: it needs only `payment` for the order's number and the navigation.
 */
interface Props {
  payment: ReconciledPayment;
  order?: ReconciledOrder;
  onExplainFee: () => void;
}

export function ReconciledRow({ payment, order, onExplainFee }: Props) {
  const navigator = useNavigator();
  const text = useText();
  const today = useToday();
  const { orderId, amountPayable, discountAmount, commission, amountPaid, status } = payment;
  // `||` and not `??`, so an empty display name also becomes "User". The initials are made from
  // this same name and therefore match the text beside them.
  const name = order?.customer?.displayName || 'User';
  // Only this exact status counts as successful. Others, including an empty or missing one, are
  // shown as still processing, with an explanation below.
  const isReconciled = status === 'RECONCILED';

  // Shared by the row and the name inside it, so both ways of opening the order navigate and track
  // alike.
  function open() {
    navigator.navigate('OrderDetails', { orderId });
    trackTap({ button: buttonNames.ORDER_DETAILS, screen: screenNames.SETTLEMENTS, orderId });
  }

  // Serves both as the placeholder while there is a picture to show and as the replacement when
  // there is none. It is hidden from screen readers because the name is read out right after it.
  const initials = (
    <View aria-hidden style={styles.circle}>
      <AppText size="XL" weight="BLACK" color="BLUE_LIGHT">
        {lettersOf(name)}
      </AppText>
    </View>
  );
  const picture = order?.customer?.profileImage;
  // `!!` turns an amount of 0 into false. A bare `0 && …` would yield the number 0, which React
  // Native can't render outside a text element. The total has no such guard, so a payment of 0
  // still shows "₹0". The fee is stored as a positive number and gets its minus sign here: a
  // commission of 2 reads "-₹2". Nothing is added up: 120.5 less 2 is 118.5, but that total comes
  // ready in `amountPaid`.
  return (
    // Screen readers get the name as the button: a button around the row would hide the fee's button from them.
    <Touchable role="none" accessible={false} tabIndex={-1} style={styles.row} onPress={open}>
      {picture ? (
        <AppImage source={picture} label="" placeholder={initials} style={styles.circle} />
      ) : (
        initials
      )}
      <View style={styles.details}>
        <Touchable onPress={open}>
          <AppText size="SM">{`${text('ORDER')} #${orderId}`}</AppText>
          <AppText weight="BOLD">{name}</AppText>
        </Touchable>
        {!!amountPayable && <Line label={text('DIGITAL_PAYMENT')} amount={amountPayable} />}
        {!!discountAmount && <Line label={text('COUPON_DISCOUNT')} amount={discountAmount} />}
        {!!commission && (
          <View style={styles.line}>
            <Touchable style={[styles.line, styles.label]} onPress={onExplainFee}>
              <AppText size="SM" style={styles.label}>
                {text('RAZORPAY_FEE')}
              </AppText>
              <InfoIcon width={14} height={14} color={COLORS.BLUE} />
            </Touchable>
            <AppText size="SM">{`-${rupees(commission)}`}</AppText>
          </View>
        )}
        <Line label={text('BILL_TOTAL')} amount={amountPaid} weight="BOLD" />
        <AppText size="SM" weight="BOLD" color={isReconciled ? 'GREEN_DARK_1' : 'PINK'}>
          {text(isReconciled ? 'PAYMENT_SUCCESSFUL' : 'PAYMENT_PROCESSING')}
        </AppText>
        {!isReconciled && <AppText size="XS">{`(${text('PAYMENT_PROCESSING_DESC')})`}</AppText>}
      </View>
      <View style={styles.date}>
        <AppText size="SM" color="BLACK_LIGHTER">
          {order?.createdOn ? convertDateToDaysAgo(order.createdOn, today) : ''}
        </AppText>
        <ChevronRightIcon width={16} height={16} color={COLORS.GREY} />
      </View>
    </Touchable>
  );
}

/**
 * Accepts a null or missing amount because the total is passed on unchecked. The label and the
 * amount share one weight, so a bold total is bold on both sides.
 */
function Line({ label, amount, weight }: { label: string; amount?: number | null; weight?: FontName }) {
  return (
    <View style={styles.line}>
      <AppText size="SM" weight={weight} style={styles.label}>
        {label}
      </AppText>
      <AppText size="SM" weight={weight}>
        {rupees(amount)}
      </AppText>
    </View>
  );
}

/**
 * A radius of 32 is half of 64, which makes the box a circle. Picture and initials use the same
 * style, so the row keeps its layout whichever is shown. `flexShrink` lets a long label give way
 * to the amount beside it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: SPACERS[2],
    padding: SPACERS[3],
    borderRadius: 0,
    borderTopWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
  details: { flex: 1, gap: SPACERS[1] },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACERS[1] },
  label: { flexShrink: 1 },
  date: { width: '25%', flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
