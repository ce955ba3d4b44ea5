import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { useMain } from '@/core/state/hooks';
import { AppText } from './AppText';
import { ChevronRightIcon } from './drawings/ChevronRightIcon';
import { WhatsAppIcon } from './drawings/WhatsAppIcon';
import { Touchable } from './Touchable';
import { COLORS, SPACERS } from './theme';
import { useText } from './useText';

interface Props {
  /** The page's name in the events. */
  screen: string;
  /** Called when the bar is pressed. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Asks for the shop's WhatsApp number, which order notifications need. Hidden once there is one. */
export function WhatsAppNotificationBar({ screen, onPress, style }: Props) {
  const navigator = useNavigator();
  const text = useText();
  const profile = useMain((main) => main.profile);
  const { whatsappNumber, isWhatsappNotificationOpted, whatsappNumberValidityReason } = profile ?? {};
  if (whatsappNumber && isWhatsappNotificationOpted !== false && !whatsappNumberValidityReason) return null;

  function open() {
    navigator.navigate('BusinessDetails', { throughWhatsappNumberNotiBar: true });
    const event = engagementEvents.WHATSAPP_NOTIBAR;
    const shop = {
      'Store Name': profile?.displayName,
      'Store Id': profile?.code,
      'Mobile Number': profile?.phoneNumber,
      'WhatsApp Number': whatsappNumber,
    };
    logEvent(event, { ...shop, 'Screen Name': screen });
    weLogEvent({ BUTTON: event, Page: screen, ...shop });
    onPress?.();
  }

  return (
    <Touchable style={[styles.bar, style]} onPress={open}>
      <WhatsAppIcon width={24} height={24} />
      <AppText size="SM" weight="BOLD" style={styles.words}>
        {text('I_WANT_TO_RECV_ORDER_NOTIFICATION')}
      </AppText>
      <ChevronRightIcon color={COLORS.GREY} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    marginTop: SPACERS[2],
    paddingVertical: SPACERS[3],
    paddingHorizontal: SPACERS[4],
    backgroundColor: COLORS.WHITE,
  },
  words: { flex: 1 },
});
