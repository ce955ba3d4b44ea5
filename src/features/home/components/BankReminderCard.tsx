import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { CloseIcon } from '@/ui/drawings/CloseIcon';
import { ImportantDetailsIllustration } from '@/ui/drawings/ImportantDetailsIllustration';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { HomeActionCard } from './HomeActionCard';

/** Asks for the bank details. It can't be closed while money waits to be settled. */
export function BankReminderCard({ closeBankReminder }: { closeBankReminder: () => void }) {
  const navigator = useNavigator();
  const text = useText();
  const pendingAmount = useMain((main) => main.orderCountStats?.pendingSettlementAmount);

  function close() {
    closeBankReminder();
    trackTap({ button: buttonNames.CLOSE_BANK_REMINDER, screen: screenNames.MY_SHOP });
  }

  function addDetails() {
    navigator.navigate('BankDetailsAndUpi');
    trackTap({ button: buttonNames.BANK_DETAILS, screen: screenNames.MY_SHOP });
  }

  const heading = pendingAmount
    ? `₹${pendingAmount} ${text('PAYMENT_PENDING')}!`
    : `${text('BANK_DETAIL_MISSING')}!`;
  return (
    <View>
      <HomeActionCard
        image={ImportantDetailsIllustration}
        heading={heading}
        headingColor={pendingAmount ? 'RED' : 'BLACK'}
        subheading={text('BANK_DETAIL_REMINDER_DESC')}
        actionLabel={text('ADD_BANK_DETAIL_REM')}
        extra={<ChevronRightIcon color={COLORS.WHITE} />}
        action={addDetails}
      />
      {!pendingAmount && (
        <Touchable aria-label={text('CLOSE')} style={styles.close} onPress={close}>
          <CloseIcon width={20} height={20} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: SPACERS[1], right: SPACERS[3] },
});
