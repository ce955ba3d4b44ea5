import { View } from 'react-native';
import { formatNumber } from '@/core/helpers/numbers';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { useStoreHomeStyles } from '@/ui/styles/useStoreHomeStyles';
import { COLORS, type ColorName } from '@/ui/theme';

interface Props {
  url: string;
  /** How many customers chose this sticker. Not set for the sticker of a single review. */
  count?: number;
  countColor?: ColorName;
}

export function StickerPicture({ url, count, countColor = 'PINK' }: Props) {
  const styles = useStoreHomeStyles();
  return (
    <View style={styles.stickerView}>
      <AppImage source={url} label="" contentFit="contain" style={styles.flex1} />
      {count !== undefined && (
        <View style={[styles.stickerCountBox, { backgroundColor: COLORS[countColor] }]}>
          <AppText size="SM" weight="BOLD" color="WHITE">
            {formatNumber(count)}
          </AppText>
        </View>
      )}
    </View>
  );
}
