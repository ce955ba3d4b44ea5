/*
 * Draws one entry in a list of settlements, either a transfer of several orders or a single order.
 * `cardType` decides which data comes with the card, which heading its band gets and which screen
 * a press opens. The amounts are handed to `AmountRows`, whose info buttons set the `topic` state
 * here, and that opens the matching dialog next to the card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SettlementOrder, Transfer } from '@/core/api/types/settlements';
import { getMonthDateYearFormat } from '@/core/helpers/dateTexts';
import { useToday } from '@/core/hooks/useToday';
import { useNavigator } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { lettersOf } from '@/ui/InitialsBadge';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { AmountRows } from './AmountRows';
import { InfoDialogs, type InfoTopic } from './InfoDialogs';
import type { SettlementAmounts } from './settlementAmounts';
import { useSettlementStyles } from './useSettlementStyles';

/**
 * Translates the card's type into a heading of `AmountRows`. A "PENDING" card becomes
 * "PENDING_SETTLEMENT_CARD" and so has a black payable amount without an icon, not the red total
 * with a clock that `AmountRows` draws for its own "PENDING".
 */
const SUMMARY_TYPES = {
  PENDING: 'PENDING_SETTLEMENT_CARD',
  SETTLED: 'SETTLED_SETTLEMENT_CARD',
  SETTLED_DETAILS: 'SETTLED_DETAILS',
} as const;
/**
 * Has no entry for "SETTLED", because opening a transfer isn't logged with a source. A new type of
 * order card needs one here.
 */
const SOURCES = { PENDING: 'Pending Settlement Tab', SETTLED_DETAILS: 'Settled Settlement' };

/**
 * A union, so a transfer card can't be given an order or the reverse. The component keeps `card`
 * whole, since TypeScript then knows from `cardType` which of the two is there.
 */
type Props = { settlement: SettlementAmounts } & (
  | { cardType: 'SETTLED'; transfer: Transfer }
  | { cardType: 'PENDING' | 'SETTLED_DETAILS'; order: SettlementOrder }
);

/**
 * A missing or empty time gives an empty text, so the date's place stays blank and nothing is
 * formatted.
 */
const dateText = (timeStamp: string | null | undefined, today: Date) =>
  timeStamp ? getMonthDateYearFormat(timeStamp, today).toUpperCase() : '';

/** An order or a transfer in a list of settlements. */
export function SettlementCard(card: Props) {
  const navigator = useNavigator();
  // Held per card, so the dialog shows the gateway fee of the card whose button was pressed.
  const [topic, setTopic] = useState<InfoTopic | null>(null);
  const today = useToday();
  // As a constant, this check also narrows `card` wherever it is tested below, which makes
  // `card.transfer` and `card.order` available without casts.
  const isTransfer = card.cardType === 'SETTLED';

  // The transfer's branch returns early, so only orders reach the log. A "PENDING" card, for
  // example, opens "OrderDetails" and logs the source "Pending Settlement Tab".
  function open() {
    if (isTransfer) return navigator.navigate('SettlementDetails', { settlementId: card.transfer.id });
    navigator.navigate('OrderDetails', { orderId: card.order.orderId });
    logEvent('Order Details Opened', { source: SOURCES[card.cardType] });
  }

  // `setTopic` is passed on directly, so the topic from a row is stored as it comes. The `!!`
  // before the optional boxes keeps a falsy value such as an empty payment method from being
  // rendered as a child itself.
  return (
    <>
      {/* The whole card can be pressed, but only its band is a button: one around it would hide the info buttons from screen readers. */}
      <Touchable role="none" accessible={false} tabIndex={-1} style={styles.card} onPress={open}>
        <Touchable style={styles.band} onPress={open}>
          {isTransfer ? <TransferHeading {...card.transfer} /> : <OrderHeading {...card.order} />}
        </Touchable>
        <View style={styles.body}>
          <AmountRows
            settlementType={SUMMARY_TYPES[card.cardType]}
            amounts={card.settlement}
            onExplain={setTopic}
          />
          {isTransfer && !!card.transfer.isQuickSettlement && (
            <View style={styles.greenBox}>
              <AppText size="SM" weight="BOLD" color="GREEN_DARK_2">
                Quick Settlement 🎉
              </AppText>
            </View>
          )}
          {!isTransfer && !!card.order.paymentMethod && (
            <View style={styles.greenBox}>
              <AppText size="MD">{`Customer Paid via ${card.order.paymentMethod}`}</AppText>
            </View>
          )}
          {!isTransfer && (
            <AppText size="SM" color="BLACK_LIGHTER">
              {dateText(card.order.orderCreatedOn, today)}
            </AppText>
          )}
        </View>
      </Touchable>
      {/* Outside the card, so that a tap on a dialog doesn't press the card. */}
      <InfoDialogs topic={topic} gatewayFee={card.settlement.gatewayFee} onClose={() => setTopic(null)} />
    </>
  );
}

/**
 * A null or missing count is shown as 0. The no-break spaces keep the number and its word together
 * on one line.
 */
function TransferHeading({ id, orderCount, createdOn }: Transfer) {
  const text = useText();
  const today = useToday();
  const looks = useSettlementStyles();
  return (
    <>
      <View style={looks.wide}>
        <AppText
          size="MD"
          weight="BLACK"
        >{`${orderCount ?? 0}\u00a0 ${text('ORDERS').toUpperCase()}`}</AppText>
        <AppText size="SM">{`${text('TRANSFER').toUpperCase()} \u00a0 #${id}`}</AppText>
      </View>
      <AppText size="MD" weight="BLACK" color="BLUE">
        {dateText(createdOn, today)}
      </AppText>
      <ChevronRightIcon color={COLORS.BLUE} />
    </>
  );
}

/**
 * An empty name also becomes "User", for both the text and the initials. The badge is hidden from
 * screen readers, which would otherwise read the initials before the name. A long name is cut
 * after two lines, so the band's height stays limited.
 */
function OrderHeading({ orderId, customerName }: SettlementOrder) {
  const text = useText();
  const looks = useSettlementStyles();
  const name = customerName || 'User';
  return (
    <>
      <View aria-hidden style={styles.badge}>
        <AppText size="XS" weight="BOLD" color="WHITE">
          {lettersOf(name)}
        </AppText>
      </View>
      <AppText size="MD" weight="BOLD" numberOfLines={2} style={looks.wide}>
        {name}
      </AppText>
      <AppText size="SM" align="right">{`${text('ORDER').toUpperCase()} #${orderId}`}</AppText>
    </>
  );
}

/**
 * `overflow: 'hidden'` clips the square corners of the coloured band to the card's radius of 8;
 * without it they would stick out. The badge's radius of 12 is half its size, which makes it
 * round. `alignSelf` keeps a green box as wide as its text instead of stretching it across the
 * card.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: SPACERS[3],
    marginBottom: SPACERS[3],
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.GREY_LIGHT_3,
    backgroundColor: COLORS.WHITE,
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    padding: SPACERS[3],
    borderRadius: 0,
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: COLORS.BLUE_LIGHT_50,
  },
  body: { gap: SPACERS[2], padding: SPACERS[3] },
  greenBox: {
    alignSelf: 'flex-start',
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[3],
    borderRadius: 16,
    backgroundColor: COLORS.GREEN_LIGHTER,
  },
});
