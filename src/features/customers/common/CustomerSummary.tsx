import { StyleSheet, View } from 'react-native';
import type { DashboardCustomer } from '@/core/api/types/customers';
import { useToday } from '@/core/hooks/useToday';
import { AppText } from '@/ui/AppText';
import { InitialsBadge, lettersOf } from '@/ui/InitialsBadge';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { CustomerTypeIcon, MessageButtonIcon, NoteButtonIcon } from './customerIcons';
import { findOrderDate } from './findOrderDate';

const AMBER = '#b86e00';
const TYPE_COLORS = new Map<string, string>([
  ['New', COLORS.PINK],
  ['Repeat', COLORS.GREEN_DARK_2],
  ['Imported', COLORS.GREY_DARKER],
]);

interface Props {
  customer: DashboardCustomer;
  /** Makes the customer's name a button. */
  onOpen?: () => void;
  onNote: () => void;
  onReadNote: () => void;
  onMessage: () => void;
}

/**
 * A customer's name and badges, the shop's note about them, and the buttons for a note and a message. It is a row of
 * the Customers tab and the top of the customer's page.
 */
export function CustomerSummary({ customer, onOpen, onNote, onReadNote, onMessage }: Props) {
  const text = useText();
  const name = customer.name?.trim() ?? '';
  const shownName = name.replace(/(^|\s)\S/g, (start) => start.toUpperCase()) || 'NA';
  const isOff = !!customer.isMessageDisable;

  const who = (
    <>
      <InitialsBadge letters={lettersOf(name.split(' ')[0] || 'User')} />
      <View style={styles.words}>
        <AppText weight="BOLD" numberOfLines={1}>
          {shownName}
        </AppText>
        <Badges customer={customer} />
      </View>
    </>
  );
  return (
    <View style={styles.summary}>
      <View style={styles.line}>
        {onOpen ? (
          <Touchable style={styles.who} onPress={onOpen}>
            {who}
          </Touchable>
        ) : (
          <View style={styles.who}>{who}</View>
        )}
        <Touchable isPicture aria-label={`${text('NOTE')}: ${shownName}`} onPress={onNote}>
          <NoteButtonIcon />
        </Touchable>
        <Touchable
          isPicture
          aria-label={`${text('SEND_MESSAGE')}: ${shownName}`}
          disabled={isOff}
          onPress={onMessage}
        >
          <MessageButtonIcon isOff={isOff} />
        </Touchable>
      </View>
      {!!customer.messageNote && (
        <View style={styles.note}>
          <AppText size="SM" numberOfLines={1} style={styles.words}>
            {customer.messageNote}
          </AppText>
          <Touchable onPress={onReadNote}>
            <AppText size="SM" weight="BOLD" color="BLUE">
              {text('READ_MORE')}
            </AppText>
          </Touchable>
        </View>
      )}
    </View>
  );
}

function Badges({ customer: { customerType, orderCount, lastCommunicatedOn } }: Pick<Props, 'customer'>) {
  const text = useText();
  const today = useToday();
  const typeColor = TYPE_COLORS.get(customerType ?? '');
  const lastContact = orderCount === 1 && lastCommunicatedOn ? findOrderDate(lastCommunicatedOn, today) : '';
  return (
    <View style={styles.badges}>
      {!!customerType && (
        <View style={[styles.badge, { backgroundColor: typeColor }]}>
          <CustomerTypeIcon customerType={customerType} />
          <AppText size="SM" weight="BOLD" color={typeColor ? 'WHITE' : 'BLACK'} style={styles.badgeText}>
            {customerType}
          </AppText>
        </View>
      )}
      {!!lastContact && (
        <View style={[styles.badge, { backgroundColor: COLORS.GREY_LIGHTER }]}>
          <AppText size="SM">{lastContact}</AppText>
        </View>
      )}
      {(orderCount ?? 0) > 1 && (
        <View style={[styles.badge, { backgroundColor: AMBER }]}>
          <AppText size="SM" weight="BOLD" color="WHITE">
            {`${orderCount} ${text('ORDERS')}`}
          </AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: {
    gap: SPACERS[2],
    paddingVertical: SPACERS[3],
    paddingLeft: SPACERS[4],
    paddingRight: SPACERS[3],
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHTER,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[1] },
  who: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACERS[3] },
  words: { flex: 1 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACERS[1], marginTop: 2 },
  badge: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[1],
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
  },
  badgeText: { flexShrink: 1 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[3],
    borderRadius: 8,
    backgroundColor: COLORS.YELLOW_LIGHTER,
  },
});
