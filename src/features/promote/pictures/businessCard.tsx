import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import type { Profile } from '@/core/api/types/account';
import { Config } from '@/core/config';
import { AppText } from '@/ui/AppText';
import { CallIcon } from '@/ui/drawings/CallIcon';
import { FastDeliveryIcon } from '@/ui/drawings/FastDeliveryIcon';
import { GlobeIcon } from '@/ui/drawings/GlobeIcon';
import { SavingsIcon } from '@/ui/drawings/SavingsIcon';
import { VarietyIcon } from '@/ui/drawings/VarietyIcon';
import { COLORS, FONTSIZE, type FontSizeName, SPACERS } from '@/ui/theme';
import { shareUtmParams } from '../shareUtmParams';

/** What both business cards say. Customers read them, so they don't follow the retailer's language. */

export const STRONG_POINTS = [
  { Icon: FastDeliveryIcon, label: 'Fastest Home Delivery' },
  { Icon: VarietyIcon, label: 'Variety of Products' },
  { Icon: SavingsIcon, label: 'Tons of Offers & Savings' },
];

export const FIRST_ORDER_COUPON = "Use coupon 'Kirovo' for Rs.35/- off on your First Order";

/** Where the code on the card leads: to the shop, or to the brand while the shop has no page. */
export function qrValue(profile: Profile | null): string {
  return profile?.website ? `${profile.website}?${shareUtmParams.QR_CODE}` : Config.CONSUMER_WEB_URL;
}

const LETTER_WIDTH = 0.58;

/** The largest of the sizes in which a name fits on one line; the last one when it fits in none. */
export function sizeOfName(
  name: string | null | undefined,
  width: number,
  sizes: [FontSizeName, ...FontSizeName[]],
): FontSizeName {
  const fits = (size: FontSizeName) => (name?.length ?? 0) * LETTER_WIDTH * FONTSIZE[size] <= width;
  return sizes.find(fits) ?? sizes.at(-1) ?? sizes[0];
}

/** What two lines hold of a name in the smallest size. A captured text has no dots of its own where it is cut. */
export function nameOnCard(name: string | null | undefined, width: number): string {
  const most = 2 * Math.floor(width / (LETTER_WIDTH * FONTSIZE.MD));
  if (!name || name.length <= most) return name ?? '';
  return `${name.slice(0, most).replace(/\s+\S*$/, '')}…`;
}

/** How customers reach the shop. */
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
      {value !== '' && <Icon width={16} height={16} color={COLORS.BLUE} style={styles.icon} />}
      <AppText size="SM" weight="BLACK" color="BLUE" numberOfLines={lines} style={styles.value}>
        {value}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: SPACERS[2], marginTop: SPACERS[1] },
  // Browsers let long words push a drawing together, and run out of their line.
  icon: { flexShrink: 0 },
  value: { flex: 1, minWidth: 0 },
});
