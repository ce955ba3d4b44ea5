import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import { Config } from '@/core/config';
import type { SvgProps } from '@/platform/svg';
import { AppText } from '@/ui/AppText';
import { CallIcon } from '@/ui/drawings/CallIcon';
import { FastDeliveryIcon } from '@/ui/drawings/FastDeliveryIcon';
import { GlobeIcon } from '@/ui/drawings/GlobeIcon';
import { SavingsIcon } from '@/ui/drawings/SavingsIcon';
import { VarietyIcon } from '@/ui/drawings/VarietyIcon';
import { COLORS, SPACERS } from '@/ui/theme';
import { shareUtmParams } from '../shareUtmParams';

/** The texts on both business cards. Customers read them, so they don't follow the app's language. */

export const STRONG_POINTS = [
  { Icon: FastDeliveryIcon, label: 'Fastest Home Delivery' },
  { Icon: VarietyIcon, label: 'Variety of Products' },
  { Icon: SavingsIcon, label: 'Tons of Offers & Savings' },
];

export const FIRST_ORDER_COUPON = "Use coupon 'Kirovo' for Rs.35/- off on your First Order";

/** The address in the QR code: the shop's page, or the marketplace's while the shop has none. */
export function qrValue(profile: Profile | null): string {
  return profile?.website ? `${profile.website}?${shareUtmParams.QR_CODE}` : Config.CONSUMER_WEB_URL;
}

/** The shop's phone number and the address of its page. */
export function Contact({ profile, websiteLines }: { profile: Profile | null; websiteLines: number }) {
  return (
    <>
      <Line Icon={CallIcon} value={`+91 ${profile?.phoneNumber ?? ''}`} lines={1} />
      <Line Icon={GlobeIcon} value={profile?.website ?? ''} lines={websiteLines} />
    </>
  );
}

function Line({ Icon, value, lines }: { Icon: ComponentType<SvgProps>; value: string; lines: number }) {
  return (
    <View style={styles.line}>
      {value !== '' && <Icon width={16} height={16} color={COLORS.BLUE} />}
      <AppText size="SM" weight="BLACK" color="BLUE" numberOfLines={lines} style={styles.value}>
        {value}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: SPACERS[2], marginTop: SPACERS[1] },
  // Without `minWidth`, a long address would squeeze the icon and run over the edge in a browser.
  value: { flex: 1, minWidth: 0 },
});
