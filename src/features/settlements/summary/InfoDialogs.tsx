/*
 * Explains settlement amounts in three dialogs, of which at most one is open. The parent holds the
 * topic and passes it down, and closing a dialog calls `onClose`, which has to set the topic back
 * to null. Only the dialog about the gateway fee needs data from the settlement; the other two
 * show fixed texts.
 */
import { StyleSheet, View } from 'react-native';
import { rupees } from '@/core/helpers/rupees';
import { AppText } from '@/ui/AppText';
import { ClosableDialog } from '@/ui/sheets/ClosableDialog';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { useText } from '@/ui/useText';
import { DottedRule } from '../drawings/DottedRule';
import { MessageDialog } from '../MessageDialog';
import type { SettlementAmounts } from './settlementAmounts';
import { useSettlementStyles } from './useSettlementStyles';

/**
 * There is no member for "closed": a null topic stands for that.
 */
export type InfoTopic = 'time' | 'gatewayFee' | 'platformFee';

/**
 * Rates for display only; no fee is calculated from them. The first text of a pair is also the
 * React key of its row, so it must stay unique.
 */
const standardChargesTable = [
  ['UPI:', ' 0.10%'],
  ['Domestic DC:', '1%'],
  ['Credit Card:', '1.85%'],
  ['All Wallets:', '1.80%'],
  ['NetBanking:', '1.75%'],
  ['Simpl Payment Gateway:', '1.6%'],
];

/**
 * The dialogs below spread these props into the shared dialog components, so the names must match
 * what those components take.
 */
interface DialogProps {
  show: boolean;
  onClose: () => void;
}

type Fee = Pick<SettlementAmounts, 'gatewayFee'>;

/** The dialogs that explain the amounts. The dialog about `topic` is open. */
export function InfoDialogs({
  topic,
  gatewayFee,
  onClose,
}: Fee & { topic: InfoTopic | null; onClose: () => void }) {
  // The three dialogs stay in the tree and differ only in `show`. For the topic "time" the first
  // gets true and the others false; for null they all get false.
  return (
    <>
      <ApproxSettlementTimeDialog show={topic === 'time'} onClose={onClose} />
      <FeeBreakdownDialog show={topic === 'gatewayFee'} gatewayFee={gatewayFee} onClose={onClose} />
      <PlatformFeeInfoDialog show={topic === 'platformFee'} onClose={onClose} />
    </>
  );
}

function ApproxSettlementTimeDialog(dialog: DialogProps) {
  const text = useText();
  return (
    <MessageDialog
      {...dialog}
      closeSize={32}
      heading={text('APPROX_SETTLEMENT_TIME')}
      message={text('APPROX_SETTLEMENT_TIME_DESC')}
      okLabel={text('OKAY')}
    />
  );
}

/**
 * `gatewayFee` is taken out first, so that the spread passes on only `show` and `onClose`. The fee
 * shown is the settlement's own amount, while the table under it lists general rates, so the two
 * aren't derived from each other.
 */
function FeeBreakdownDialog({ gatewayFee, ...dialog }: DialogProps & Fee) {
  const looks = useSettlementStyles();
  return (
    <ClosableDialog {...dialog} label="Fee Breakdown" closeSize={32}>
      <AppText weight="BOLD" role="heading" aria-level={2}>
        Fee Breakdown
      </AppText>
      <View style={looks.row}>
        <AppText size="MD" style={looks.wide}>
          Payment Gateway Charges
        </AppText>
        <AppText size="MD" weight="BOLD" align="right">
          {rupees(gatewayFee)}
        </AppText>
      </View>
      <View style={looks.row}>
        <AppText size="SM" weight="BOLD">
          Note:
        </AppText>
        <AppText size="SM" style={looks.shrinks}>
          Kirovo does not charge any fees
        </AppText>
      </View>
      <View style={looks.row}>
        <DottedRule />
      </View>
      <AppText size="MD" weight="BOLD">
        Standard Charges
      </AppText>
      {standardChargesTable.map(([label, rate]) => (
        <View key={label} style={looks.row}>
          <AppText size="SM" style={styles.label}>
            {label}
          </AppText>
          <AppText size="SM">{rate}</AppText>
        </View>
      ))}
    </ClosableDialog>
  );
}

/**
 * `onClose` goes in twice: through the spread for dismissing the dialog, and as the action of its
 * only button.
 */
function PlatformFeeInfoDialog(dialog: DialogProps) {
  const text = useText();
  return (
    <NoticeDialog
      {...dialog}
      heading={text('PLATFORM_FEE')}
      buttons={[{ label: text('OKAY'), color: 'BLUE', onPress: dialog.onClose }]}
    >
      <AppText size="SM">{text('PLATFORM_FEE_INFO')}</AppText>
    </NoticeDialog>
  );
}

/**
 * A fixed share of the width makes the rates start at the same place, however long their labels
 * are.
 */
const styles = StyleSheet.create({ label: { width: '60%' } });
