/*
 * Shows a bar on the order details that opens the business details, and hides it once the shop's
 * WhatsApp number is usable. The profile in the store decides this on each render, so the bar goes
 * away by itself when the profile changes.
 */
import { StyleSheet } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { WhatsAppIcon } from '@/ui/drawings/WhatsAppIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** Leads to the shop's WhatsApp number, as long as orders can't be announced there. */
export function WhatsAppNotificationBar({ pauseVoiceNote }: { pauseVoiceNote: () => void }) {
  const navigator = useNavigator();
  const text = useText();
  const profile = useMain((main) => main.profile);
  const { whatsappNumber, isWhatsappNotificationOpted, whatsappNumberValidityReason } = profile ?? {};
  // All three must hold for the bar to hide: a number, no refusal, and no reason against the
  // number's validity. Only an explicit false counts as a refusal, so an undefined choice hides
  // the bar too. Without a profile there is no number, and the bar shows.
  if (whatsappNumber && isWhatsappNotificationOpted !== false && !whatsappNumberValidityReason) return null;

  function open() {
    navigator.navigate('BusinessDetails', { throughWhatsappNumberNotiBar: true });
    const event = engagementEvents.WHATSAPP_NOTIBAR;
    // Both trackers get the same shop fields, but they name the screen differently: 'Screen Name'
    // for one, 'Page' for the other.
    const shop = {
      'Store Name': profile?.displayName,
      'Store Id': profile?.code,
      'Mobile Number': profile?.phoneNumber,
      'WhatsApp Number': whatsappNumber,
    };
    logEvent(event, { ...shop, 'Screen Name': screenNames.ORDER_DETAILS });
    weLogEvent({ BUTTON: event, Page: screenNames.ORDER_DETAILS, ...shop });
    // The order screen may stay mounted beneath the new one, so a voice note wouldn't stop by
    // itself.
    pauseVoiceNote();
  }

  return (
    <Touchable style={styles.bar} onPress={open}>
      <WhatsAppIcon width={24} height={24} />
      <AppText size="SM" style={styles.words}>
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
