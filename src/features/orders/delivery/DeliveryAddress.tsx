import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/api/types/orders';
import { getAddressString } from '@/core/helpers/addresses';
import { openUrl } from '@/core/helpers/openUrl';
import { tellShareOutcome } from '@/core/helpers/tellShareOutcome';
import { buttonNames } from '@/core/services/eventNames';
import { isAppInstalled, shareAnywhere, shareToApp } from '@/platform/share';
import { AppText } from '@/ui/AppText';
import { DirectionsIcon } from '@/ui/drawings/DirectionsIcon';
import { WhatsAppIcon } from '@/ui/drawings/WhatsAppIcon';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { isDoubleTap } from '@/ui/secondTap';
import { shareWithDeliveryBoy } from '@/ui/share/shareTemplates';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { Section } from '../components/Section';
import { isUnpaid, isWithPartner } from '../orderStatus';
import { trackOrderTap } from '../orderTracking';

/** A link to the delivery address on a map, or an empty text if its position isn't known. */
function mapLink({ deliveryDetails }: Order): string {
  const { latitude, longitude } = deliveryDetails?.deliveryAddress?.location ?? {};
  return latitude && longitude ? `https://maps.google.com/?q=${latitude},${longitude}` : '';
}

/** The delivery address, with what helps the shop to find it. */
export function DeliveryAddress({ order }: { order: Order }) {
  const text = useText();
  const location = mapLink(order);
  const isOnItsWay = order.status === 'READY TO SHIP' || order.status === 'OUT FOR DELIVERY';

  async function shareWithDeliveryBoyPress() {
    // WhatsApp takes a moment to come, and would ask for the delivery boy twice.
    if (isDoubleTap()) return;
    trackOrderTap(buttonNames.SHARE_WITH_DELIVERY_BOY, order);
    const message = shareWithDeliveryBoy(order, location);
    const hasWhatsApp = await isAppInstalled('whatsapp');
    tellShareOutcome(await (hasWhatsApp ? shareToApp('whatsapp', message) : shareAnywhere(message)));
  }

  return (
    <Section title={text('DELIVERY_ADDRESS')}>
      <AppText size="SM" weight="BOLD">
        {order.customer?.name || 'User'}
      </AppText>
      <AppText size="SM" style={styles.address}>
        {getAddressString(order.deliveryDetails?.deliveryAddress)}
      </AppText>
      {location !== '' && (
        <Touchable style={styles.directions} onPress={() => openUrl(location)}>
          <DirectionsIcon width={16} height={16} color={COLORS.BLUE} />
          <AppText size="SM" weight="BOLD" color="BLUE">
            {text('GET_DIRECTION')}
          </AppText>
        </Touchable>
      )}
      {isOnItsWay && !isWithPartner(order) && !isUnpaid(order) && (
        <View style={styles.share}>
          <OutlinedButton
            label={text('SHARE_WITH_DELIVERY_BOY')}
            color="GREEN"
            icon={<WhatsAppIcon width={24} height={24} color={COLORS.GREEN} background="none" />}
            onPress={shareWithDeliveryBoyPress}
          />
        </View>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  address: { maxWidth: '80%' },
  directions: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: SPACERS[2],
  },
  share: { marginTop: SPACERS[2] },
});
