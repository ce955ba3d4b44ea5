import { StyleSheet, View } from 'react-native';
import { Path } from '@/platform/svg';
import { AppText } from '@/ui/AppText';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS, SPACERS } from '@/ui/theme';
import { GiftIcon } from './GiftIcon';

/** The ribbon over the share card of a free product. */
export function FreeGiftTag() {
  return (
    <View style={styles.tag}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={280} height={50} viewBox="0 0 280 50">
          <Path d="M0 14h40v34H0l13-17ZM280 14h-40v34h40l-13-17Z" fill={COLORS.PINK_LIGHT} />
          <Path d="M26 42h14v6ZM254 42h-14v6Z" fill={COLORS.BLUE_DARK} />
          <Path d="M26 6h228v36H26Z" fill={COLORS.PINK} />
        </Svg>
      </View>
      <AppText size="XL" weight="BLACK" color="WHITE" align="center">
        FREE GIFT
      </AppText>
    </View>
  );
}

/** The heading of the push card of a free product. */
export function FreeGiftForYou() {
  return (
    <View style={styles.forYou}>
      <GiftIcon width={52} height={52} />
      <AppText size="LG" weight="BLACK_ITALIC" color="YELLOW" style={styles.words}>
        {'FREE GIFT\nFOR YOU'}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { width: 280, height: 50, justifyContent: 'center', alignSelf: 'center' },
  forYou: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[1],
  },
  words: { lineHeight: 22 },
});
