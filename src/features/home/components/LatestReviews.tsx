import { ScrollView, StyleSheet, View } from 'react-native';
import type { DailyReviewSummary } from '@/core/api/types/home';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { WarningCircleIcon } from '@/ui/drawings/WarningCircleIcon';
import { SectionHeader } from '@/ui/SectionHeader';
import { useStoreHomeStyles } from '@/ui/styles/useStoreHomeStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { StickerPicture } from '../reviews/components/StickerPicture';
import { stickerNamed } from '../reviews/stickerNamed';

/** Today's reviews by sticker, with a warning if at least half of them are complaints. */
export function LatestReviews({ summary }: { summary: DailyReviewSummary }) {
  const navigator = useNavigator();
  const text = useText();

  function seeAll() {
    navigator.navigate('ReviewsRating');
    trackTap({ button: buttonNames.HOME_PAGE_RATING_CLICKED, screen: screenNames.MY_SHOP });
  }

  return (
    <View style={styles.block}>
      <SectionHeader
        title={text('LATEST_REVIEWS')}
        subtitle={text('LATEST_REVIEWS_SUBHEADING')}
        action={
          <Touchable style={styles.seeAll} onPress={seeAll}>
            <AppText size="SM" weight="BLACK" color="BLUE">
              {text('SEE_ALL').toUpperCase()}
            </AppText>
            <ChevronRightIcon width={16} height={16} color={COLORS.BLUE} />
          </Touchable>
        }
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.stickers}>
        {summary.results.map((tally) => (
          <StickerTally key={tally.sticker} {...tally} />
        ))}
      </ScrollView>
      {summary.negativeCount > 0 && summary.negativeCount >= summary.positiveCount && (
        <View style={styles.warning}>
          <WarningCircleIcon />
          <AppText size="SM" color="RED" style={styles.words}>
            {text('LATEST_REVIEWS_NEGATIVE')}
          </AppText>
        </View>
      )}
    </View>
  );
}

function StickerTally({ sticker, stickerCount, isPositive }: DailyReviewSummary['results'][number]) {
  const looks = useStoreHomeStyles();
  const info = stickerNamed(sticker);
  if (!info) return null;
  return (
    <View style={looks.stickerWidth}>
      <StickerPicture url={info.url} count={stickerCount} countColor={isPositive ? 'PINK' : 'RED'} />
      <AppText
        size="SM"
        align="center"
        weight={isPositive ? 'BOLD' : 'NORMAL'}
        color={isPositive ? 'BLACK' : 'RED'}
      >
        {info.text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: SPACERS[4], backgroundColor: COLORS.WHITE },
  seeAll: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[1] },
  stickers: { gap: SPACERS[4], paddingHorizontal: SPACERS[4] },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    margin: SPACERS[4],
    marginBottom: 0,
    padding: SPACERS[3],
    borderRadius: 8,
    backgroundColor: COLORS.RED_LIGHTER,
  },
  words: { flex: 1 },
});
