import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import { AppText } from '@/ui/AppText';
import { BusinessCardBackground } from '@/ui/drawings/BusinessCardBackground';
import { QrCode } from '@/ui/QrCode';
import { COLORS, SPACERS } from '@/ui/theme';
import { Contact, FIRST_ORDER_COUPON, qrValue, STRONG_POINTS } from './businessCard';
import { fittingSize, nameOnCard } from './fittingText';
import { shareCardStyles } from './shareCardStyles';

/** The shop's business card as a square picture. */
export function BusinessCardSquare({ profile }: { profile: Profile | null }) {
  const card = shareCardStyles(useWindowDimensions().width);
  const nameWidth = card.innerWidth - 2 * SPACERS[4];
  const nameSize = fittingSize(profile?.displayName, nameWidth, ['XXL', 'LG', 'REG', 'MD']);
  const iconSize = card.isCompact ? 32 : 40;

  return (
    <View style={[card.shareCard, card.square]}>
      <View style={StyleSheet.absoluteFill}>
        <BusinessCardBackground width="100%" height="100%" />
      </View>
      <View style={styles.content}>
        <View>
          <AppText size={nameSize} weight="BLACK" color="BLUE">
            {nameOnCard(profile?.displayName, nameWidth)}
          </AppText>
          <Contact profile={profile} websiteLines={1} />
        </View>
        <View style={styles.middle}>
          <View style={styles.points}>
            {STRONG_POINTS.map(({ Icon, label }) => (
              <View key={label} style={styles.point}>
                <Icon width={iconSize} height={iconSize} />
                <AppText size={card.isCompact ? 'XS' : 'SM'} weight="BOLD" color="BLUE" style={styles.label}>
                  {label}
                </AppText>
              </View>
            ))}
          </View>
          <View style={styles.code}>
            <QrCode value={qrValue(profile)} size={90} color={COLORS.BLUE} />
          </View>
        </View>
        <AppText size="SM" weight="BLACK" color="PINK" align="center">
          {FIRST_ORDER_COUPON}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'space-between', padding: SPACERS[4] },
  middle: { flexDirection: 'row', alignItems: 'center' },
  points: { flexShrink: 1, gap: SPACERS[2] },
  point: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  label: { flexShrink: 1 },
  code: { flexGrow: 1, alignItems: 'center', paddingLeft: SPACERS[2] },
});
