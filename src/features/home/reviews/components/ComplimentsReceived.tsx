import { StyleSheet, View } from 'react-native';
import type { ReviewSummary } from '@/core/api/types/home';
import { AppText } from '@/ui/AppText';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import type { ShowShareSticker } from '../types';
import { StickerRow } from './StickerRow';

interface Props {
  summary: ReviewSummary;
  onPress?: (sticker: ShowShareSticker) => void;
}

/** The shop's compliments: their total, and the number of each kind. */
export function ComplimentsReceived({ summary, onPress }: Props) {
  const text = useText();
  const total = summary.totalSelectedPositiveStickerCount;
  const counts = (summary.selectedPositiveStickerCountDetail ?? []).filter(({ count }) => count > 0);

  return (
    <View style={styles.block}>
      <AppText weight="BOLD" role="heading" aria-level={2} style={styles.heading}>
        {`${total} ${text(total > 1 ? 'COMPLIMENTS_RECEIVED' : 'COMPLIMENT_RECEIVED')}`}
      </AppText>
      <StickerRow
        stickers={counts}
        inset={SPACERS[5]}
        onPress={(stickerInfo, key) =>
          onPress?.({
            feedbackType: stickerInfo.title,
            stickerType: 'AGGREGATED',
            aggregatedStickerData: counts.find((entry) => entry.key === key) ?? null,
            customerReview: null,
            stickerInfo,
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flex: 1, gap: SPACERS[3], paddingVertical: SPACERS[4], backgroundColor: COLORS.WHITE },
  heading: { paddingHorizontal: SPACERS[5] },
});
