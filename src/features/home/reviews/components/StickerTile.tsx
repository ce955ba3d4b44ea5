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
  /** How many customers chose this sticker. Not set for the sticker of a single review. */
  count?: number;
  onPress: () => void;
}

/** A sticker button. A compliment can be shared, a complaint is explained. */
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
        // Fills the height, so that the SHARE texts of a row align below labels of any length.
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
