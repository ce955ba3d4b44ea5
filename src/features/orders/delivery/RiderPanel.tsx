import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/api/types/orders';
import { Kirovo } from '@/core/constants/Kirovo';
import { getHoursMinutesAndSeconds } from '@/core/helpers/dateTexts';
import { errorToast } from '@/core/helpers/errorToast';
import { openUrl } from '@/core/helpers/openUrl';
import { useCountdown } from '@/core/hooks/timers';
import { engagementEvents } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { isSafePage } from '@/platform/safePage';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { CallIcon } from '@/ui/drawings/CallIcon';
import { DirectionsIcon } from '@/ui/drawings/DirectionsIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useOrderDetailsStyles } from '../details/useOrderDetailsStyles';
import { trackOrderEvent } from '../orderTracking';

/** The rider who collects the order, and the time until they arrive. */
export function RiderPanel({ order }: { order: Order }) {
  const text = useText();
  const looks = useOrderDetailsStyles();
  const profile = useMain((main) => main.profile);
  const deliveryAssignmentStatus = order.deliveryDetails?.deliveryPartnerDetails;
  const { orderDeliveryStatus, riderName, riderPhoneNumber, riderETA, trackURL } =
    deliveryAssignmentStatus?.response ?? {};
  const arrival = Date.parse(riderETA?.sellerETA ?? '');
  const deliveryByPartnerETA = useCountdown(Number.isNaN(arrival) ? null : arrival);

  function track(event: string) {
    trackOrderEvent(event, order, profile, {
      customerDetail: order.customer,
      '3PL_Details': deliveryAssignmentStatus,
    });
  }

  function callRiderPress() {
    track(engagementEvents.RETAILER_CALLED_SFX);
    void openUrl(`tel:+91${riderPhoneNumber?.replace(/\D/g, '')}`);
  }

  function trackRiderPress() {
    track(engagementEvents.RETAILER_TRACK_HERE);
    if (trackURL && isSafePage(trackURL)) void openUrl(trackURL);
    else errorToast();
  }

  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        <AppText size="SM" color="BLACK_LIGHTER" style={styles.grow}>
          {orderDeliveryStatus || 'Preparing Order'}
        </AppText>
        <AppText size="XXL" weight="BLACK" role="timer">
          {getHoursMinutesAndSeconds(deliveryByPartnerETA)}
        </AppText>
      </View>
      <View style={styles.row}>
        <AppImage
          source={Kirovo.shadowFaxPlaceholder}
          label=""
          style={looks.shadowFoxImage}
          contentFit="contain"
        />
        <View style={styles.grow}>
          <AppText size="MD" numberOfLines={1}>
            {riderName || 'Delivery Partner'}
          </AppText>
          <AppText size="SM" color="BLACK_LIGHTER">
            via Shadow Fax
          </AppText>
          {!!riderPhoneNumber && (
            <Touchable style={styles.phone} onPress={callRiderPress}>
              <CallIcon width={12} height={12} color={COLORS.BLUE} />
              <AppText size="SM" color="BLUE">
                {riderPhoneNumber}
              </AppText>
            </Touchable>
          )}
        </View>
        <Touchable style={styles.trackHere} onPress={trackRiderPress}>
          <DirectionsIcon width={16} height={16} color={COLORS.WHITE} />
          <AppText size="SM" color="WHITE">
            {text('TRACK_HERE')}
          </AppText>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: SPACERS[3], padding: SPACERS[4], marginBottom: SPACERS[2], backgroundColor: COLORS.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  grow: { flex: 1 },
  phone: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: SPACERS[1] },
  trackHere: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    minHeight: 44,
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
    borderRadius: 4,
    backgroundColor: COLORS.BLUE,
  },
});
