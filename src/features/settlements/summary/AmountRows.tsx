/*
 * Lists a total with its heading, followed by four labelled amounts, for both lists and cards of
 * settlements. `settlementType` affects only the heading, its colour and its icon, while the four
 * rows come from a fixed table. The amounts arrive finished in `amounts` and are only formatted
 * here. Info buttons report their topic through `onExplain`, so the dialogs stay with the caller.
 */
import { StyleSheet, View } from 'react-native';
import { rupees } from '@/core/helpers/rupees';
import { AppText } from '@/ui/AppText';
import { CheckCircleIcon } from '@/ui/drawings/CheckCircleIcon';
import { ClockIcon } from '@/ui/drawings/ClockIcon';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { DottedRule } from '../drawings/DottedRule';
import { InfoButton } from './InfoButton';
import type { InfoTopic } from './InfoDialogs';
import type { SettlementAmounts } from './settlementAmounts';
import { useSettlementStyles } from './useSettlementStyles';

/**
 * The keys also form `SettlementType`, so a new kind of total starts with an entry here. "SETTLED"
 * and "SETTLED_DETAILS" share a heading but differ in colour, and only the first has an icon.
 */
const HEADINGS = {
  PENDING: { heading: 'TOTAL_PENDING_AMOUNT', color: 'RED' },
  SETTLED: { heading: 'TOTAL_SETTLED_AMOUNT', color: 'GREEN_DARK_1' },
  SETTLED_DETAILS: { heading: 'TOTAL_SETTLED_AMOUNT', color: 'BLACK' },
  PENDING_SETTLEMENT_CARD: { heading: 'PAYABLE_AMOUNT', color: 'BLACK' },
  SETTLED_SETTLEMENT_CARD: { heading: 'TOTAL_SETTLED', color: 'BLACK' },
} as const;

export type SettlementType = keyof typeof HEADINGS;

/**
 * `amount` names the field to read from `SettlementAmounts`, and `info` is the topic to explain,
 * or null for a row without a button. `sign` is only printed and never enters a calculation, so
 * changing it doesn't change the total.
 */
const settlementFeeRows = [
  { id: 'DIGITAL', label: 'DIGITAL_PAYMENT', amount: 'digitalPayment', sign: '+', info: null },
  { id: 'COUPON', label: 'KIROVO_DISCOUNT', amount: 'kirovoDiscount', sign: '+', info: null },
  {
    id: 'PAYMENT_GATEWAY',
    label: 'PAYMENT_GATEWAY_CHARGES',
    amount: 'gatewayFee',
    sign: '-',
    info: 'gatewayFee',
  },
  { id: 'PLATFORM_FEE', label: 'PLATFORM_FEE', amount: 'platformFee', sign: '', info: 'platformFee' },
] as const;

interface Props {
  settlementType: SettlementType;
  amounts: SettlementAmounts;
  onExplain: (topic: InfoTopic) => void;
}

/** A total and the four amounts that make it up. */
export function AmountRows({ settlementType, amounts, onExplain }: Props) {
  const text = useText();
  const looks = useSettlementStyles();
  const { heading, color } = HEADINGS[settlementType];
  // The no-break space keeps sign and amount on one line: a gateway fee of 2 reads "-", the space,
  // then "₹2". Rows aren't skipped for an amount of 0, so the list keeps its four rows.
  return (
    <View>
      <View style={[looks.row, styles.line]}>
        {settlementType === 'PENDING' && <ClockIcon color={COLORS.RED} />}
        {settlementType === 'SETTLED' && <CheckCircleIcon />}
        <AppText weight="BLACK" style={looks.wide}>
          {text(heading)}
        </AppText>
        <AppText weight="BLACK" color={color} align="right">
          {rupees(amounts.totalAmount)}
        </AppText>
      </View>
      {settlementFeeRows.map(({ id, label, amount, sign, info }) => (
        <View key={id} style={[looks.row, styles.line]}>
          <View style={styles.label}>
            <AppText size="MD" style={looks.shrinks}>
              {text(label)}
            </AppText>
            {info && <InfoButton about={text(label)} onPress={() => onExplain(info)} />}
          </View>
          <DottedRule />
          <AppText size="MD" weight="BOLD">{`${sign}\u00a0${rupees(amounts[amount])}`}</AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 32, gap: SPACERS[1] },
  label: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
});
