import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { WhatsAppTemplate } from '@/core/api/types/customers';
import { shopPlace } from '@/core/helpers/shopPlace';
import { useMain } from '@/core/state/hooks';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { ShopIcon } from '@/ui/drawings/ShopIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { TickBadgeIcon } from '../common/customerIcons';

const PANEL_COLORS = [COLORS.WHITE, '#E5F9E2'] as const;

interface Props {
  template: WhatsAppTemplate;
  isChosen: boolean;
  onPress: () => void;
}

/** A message template, drawn as the customer will see it. */
export function TemplateCard({ template, isChosen, onPress }: Props) {
  const profile = useMain((main) => main.profile);
  return (
    <Touchable
      isPicture
      role="radio"
      aria-checked={isChosen}
      style={[styles.card, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <AppImage source={template.image} label="" contentFit="contain" style={styles.picture} />
      <View style={styles.shop}>
        <ShopIcon width={30} height={30} color={COLORS.PINK} />
        <View style={styles.words}>
          <AppText size="MD" weight="BOLD" color="PINK" numberOfLines={1}>
            {profile?.displayName}
          </AppText>
          <AppText size="SM" color="BLUE" numberOfLines={1}>
            {shopPlace(profile ?? {})}
          </AppText>
        </View>
      </View>
      <LinearGradient colors={PANEL_COLORS} style={styles.panel}>
        <AppText size="SM">{template.description}</AppText>
      </LinearGradient>
      {isChosen && (
        <View style={styles.tick}>
          <TickBadgeIcon />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Padding and border add up to the same height when chosen, so that the sheet doesn't jump.
  card: {
    width: 250,
    paddingVertical: 1,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.GREY_LIGHT,
    overflow: 'hidden',
  },
  chosen: { paddingVertical: 0, borderWidth: 2, borderColor: COLORS.BLACK },
  picture: { width: '100%', height: 220 },
  shop: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    paddingTop: SPACERS[2],
    paddingHorizontal: SPACERS[3],
  },
  words: { flex: 1 },
  panel: { flexGrow: 1, minHeight: 94, padding: SPACERS[3], borderRadius: 16 },
  tick: { position: 'absolute', top: SPACERS[2], right: SPACERS[2] },
});
