import { View } from 'react-native';
import type { StickerInfo } from '@/core/constants/stickersInfo';
import { AppText } from '@/ui/AppText';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { useStoreHomeStyles } from '@/ui/styles/useStoreHomeStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { StickerPicture } from './StickerPicture';

interface Props {
  sticker: StickerInfo;
  /** How often customers chose it. A sticker of one review has none. */
  count?: number;
  onPress: () => void;
}

/** A sticker to press: a compliment is there to be shared, a complaint to be understood. */
export function StickerTile({ sticker, count, onPress }: Props) {
  const styles = useStoreHomeStyles();
  const text = useText();
  return (
    <Touchable style={[styles.stickerWidth, styles.alignItemsCenter]} onPress={onPress}>
      <StickerPicture url={sticker.url} count={count} />
      <AppText
        size="SM"
        weight={count === undefined ? 'NORMAL' : 'BOLD'}
        color={sticker.textColor}
        align="center"
        // The SHARE of all stickers in a row stands on one line, however long their labels are.
        style={{ flexGrow: 1 }}
      >
        {sticker.text}
      </AppText>
      {!sticker.isNegativeFeedback && (
        <View style={[styles.flexCenter, styles.paddingV1]}>
          <AppText size="SM" color="BLUE" style={styles.marginRight1}>
            {text('SHARE')}
          </AppText>
          <ShareIcon width={16} height={16} color={COLORS.BLUE} />
        </View>
      )}
    </Touchable>
  );
}
