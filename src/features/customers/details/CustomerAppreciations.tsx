import { ScrollView, StyleSheet, View } from 'react-native';
import type { CustomerDetailsRecord } from '@/core/api/types/customers';
import { type StickerKey, stickersInfo } from '@/core/constants/stickersInfo';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** The review stickers that have a picture on this page: all but the two about order processing speed. */
const appreciationStickerKeys = (Object.keys(stickersInfo) as StickerKey[]).filter(
  (key) => key !== 'positive_super_fast_order_processing' && key !== 'negative_slow_order_processing_speed',
);

interface Props {
  customer: CustomerDetailsRecord;
  onAskForRating: () => void;
}

export function CustomerAppreciations({ customer: { appreciations }, onAskForRating }: Props) {
  const text = useText();
  if (!appreciations?.length) {
    return (
      <View style={[styles.block, styles.inset]}>
        <AppText role="heading" aria-level={2} weight="BLACK">
          {text('REVIEWS_RATINGS')}
        </AppText>
        <AppText size="MD" color="BLACK_LIGHTER">
          {text('NO_REVIEWS_OR_RATINGS')}
        </AppText>
        <OutlinedButton
          color="GREEN_DARK_1"
          label={text('ASK_CUSTOMER_FOR_RATING').toUpperCase()}
          onPress={onAskForRating}
        />
      </View>
    );
  }
  return (
    <View style={styles.block}>
      <AppText role="heading" aria-level={2} weight="BLACK" style={styles.inset}>
        {text('APPRECIATION_RECEIVED')}
      </AppText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.stickers, styles.inset]}
      >
        {appreciations.map(({ key, text: caption }) => (
          <View key={key} style={styles.sticker}>
            <AppreciationSticker appreciationType={key} />
            <AppText size="XS" weight="BOLD" align="center">
              {caption}
            </AppText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

function AppreciationSticker({ appreciationType }: { appreciationType: string }) {
  const key = appreciationStickerKeys.find((each) => each === appreciationType);
  if (!key) return null;
  return <AppImage source={stickersInfo[key].url} label="" contentFit="contain" style={styles.picture} />;
}

const styles = StyleSheet.create({
  block: { gap: SPACERS[2] },
  inset: { paddingHorizontal: SPACERS[4] },
  stickers: { gap: SPACERS[4] },
  sticker: { width: 64, alignItems: 'center', gap: SPACERS[1] },
  picture: { width: 60, height: 60 },
});
