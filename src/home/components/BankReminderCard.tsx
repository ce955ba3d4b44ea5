/*
 * Shows a reminder whose heading, colour and close button all hang on one amount, the pending
 * settlement. Both buttons report their tap after doing their work. The card keeps no state of its
 * own: putting it away is up to the owner, through `closeBankReminder`.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import type { OrderCountStats } from '@/core/state/types';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { CloseIcon } from '@/ui/drawings/CloseIcon';
import { ImportantDetailsIllustration } from '@/ui/drawings/ImportantDetailsIllustration';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  orderCountStats: OrderCountStats;
  /**
   * Has to make the owner stop rendering the card, since the card doesn't hide itself.
   */
  closeBankReminder: () => void;
}

/** Asks for the bank details. While the shop has money to get, the card cannot be put away. */
export function BankReminderCard({ orderCountStats, closeBankReminder }: Props) {
  const navigator = useNavigator();
  const text = useText();
  // Zero and a missing amount count alike as nothing pending. With 250 the heading is red, starts
  // with "₹250", and there is no close button. With 0 it is black, names the missing details, and
  // the close button appears.
  const { pendingSettlementAmount } = orderCountStats;

  function close() {
    closeBankReminder();
    trackTap({ button: buttonNames.CLOSE_BANK_REMINDER, screen: screenNames.MY_SHOP });
  }

  // Leaves the reminder in place: opening the form doesn't mean that the details were saved.
  function addDetails() {
    navigator.navigate('BankDetailsAndUpi');
    trackTap({ button: buttonNames.BANK_DETAILS, screen: screenNames.MY_SHOP });
  }

  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <ImportantDetailsIllustration width="100%" height={72} />
        <AppText
          size="XL"
          weight="BLACK"
          align="center"
          color={pendingSettlementAmount ? 'RED' : 'BLACK'}
          role="heading"
          aria-level={2}
        >
          {pendingSettlementAmount
            ? `₹${pendingSettlementAmount} ${text('PAYMENT_PENDING')}!`
            : `${text('BANK_DETAIL_MISSING')}!`}
        </AppText>
        <AppText size="MD" color="BLACK_LIGHTER" align="center">
          {text('BANK_DETAIL_REMINDER_DESC')}
        </AppText>
      </View>
      {!pendingSettlementAmount && (
        <Touchable aria-label={text('CLOSE')} style={styles.close} onPress={close}>
          <CloseIcon width={20} height={20} />
        </Touchable>
      )}
      <Button
        label={text('ADD_BANK_DETAIL_REM')}
        style={styles.action}
        extra={<ChevronRightIcon color={COLORS.WHITE} />}
        onPress={addDetails}
      />
    </View>
  );
}

/**
 * `close` is positioned absolutely, so the heading and picture keep their places whether or not
 * the button is there.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: COLORS.WHITE },
  top: { gap: SPACERS[2], padding: SPACERS[4] },
  close: { position: 'absolute', top: SPACERS[1], right: SPACERS[3] },
  action: { borderRadius: 0 },
});
