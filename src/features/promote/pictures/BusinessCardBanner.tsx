import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import { Config } from '@/core/config';
import { AppText } from '@/ui/AppText';
import { GetAppBadge } from '@/ui/drawings/GetAppBadge';
import { KirovoLogo } from '@/ui/drawings/KirovoLogo';
import { QrCode } from '@/ui/QrCode';
import { COLORS, SPACERS } from '@/ui/theme';
import { Contact, FIRST_ORDER_COUPON, qrValue, STRONG_POINTS } from './businessCard';
import { fittingSize, nameOnCard } from './fittingText';
import { shareCardStyles } from './shareCardStyles';

const WEB_DOMAIN = /^\w+:\/\/(?:www\.)?([^/]+)/.exec(Config.CONSUMER_WEB_URL)?.[1] ?? '';

/** The shop's business card with the brand on top. Its height follows from its content. */
export function BusinessCardBanner({ profile }: { profile: Profile | null }) {
  const card = shareCardStyles(useWindowDimensions().width);
  const { isCompact } = card;
  const codeSize = isCompact ? 80 : 90;
  const nameWidth = card.innerWidth - codeSize - 3 * SPACERS[4];
  const nameSize = fittingSize(profile?.displayName, nameWidth, [isCompact ? 'XL' : 'XXL', 'REG', 'MD']);
  const iconSize = isCompact ? 38 : 48;

  return (
    <View style={card.shareCard}>
      <View style={styles.brand}>
        <KirovoLogo {...card.logo} />
        <View style={styles.getApp}>
          <GetAppBadge />
          <AppText size="SM" color="WHITE" style={styles.domain}>
            {`or visit ${WEB_DOMAIN}`}
          </AppText>
        </View>
      </View>
      <View style={styles.shop}>
        <View style={styles.contact}>
          <AppText size={nameSize} weight="BLACK" color="BLUE">
            {nameOnCard(profile?.displayName, nameWidth)}
          </AppText>
          <Contact profile={profile} websiteLines={2} />
        </View>
        <QrCode value={qrValue(profile)} size={codeSize} color={COLORS.BLUE} />
      </View>
      <View style={styles.points}>
        {STRONG_POINTS.map(({ Icon, label }) => (
          <View key={label} style={styles.point}>
            <Icon width={iconSize} height={iconSize} pathFill={COLORS.WHITE} circleFill={COLORS.PINK} />
            <AppText size={isCompact ? 'XS' : 'SM'} weight="BOLD" color="BLUE" align="center">
              {label}
            </AppText>
          </View>
        ))}
      </View>
      <View style={styles.coupon}>
        <AppText size="SM" weight="BLACK" color="PINK" align="center">
          {FIRST_ORDER_COUPON}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  brand: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: SPACERS[3],
    paddingHorizontal: SPACERS[4],
    backgroundColor: COLORS.BLUE,
  },
  getApp: { alignItems: 'flex-end' },
  domain: { marginTop: -13 },
  shop: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACERS[4],
    padding: SPACERS[4],
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
  contact: { flex: 1 },
  points: { flexDirection: 'row', justifyContent: 'space-between', padding: SPACERS[4] },
  point: { width: 80, alignItems: 'center', gap: SPACERS[1] },
  coupon: { padding: SPACERS[2], backgroundColor: COLORS.PINK_LIGHTER },
});
