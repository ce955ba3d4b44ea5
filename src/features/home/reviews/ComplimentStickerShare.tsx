import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/helpers/numbers';
import { useCardCapture } from '@/core/hooks/useCardCapture';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { CelebrationIllustration } from '@/ui/drawings/CelebrationIllustration';
import { Page } from '@/ui/Page';
import { CapturableCard } from '@/ui/share/CapturableCard';
import { shareAggregatedSticker, shareCustomerSticker } from '@/ui/share/shareTemplates';
import { useShare } from '@/ui/share/useShare';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import type { ShowShareSticker } from './types';

const screen = screenNames.REVIEW_AND_RATING;
const CAMPAIGN =
  'utm_source=B2B_App&utm_medium=analytics_compliments_review&utm_campaign=Sharing_Shop_Link&key-store-is-on=true';

interface Props {
  showShareSticker: ShowShareSticker;
  goBack: () => void;
  /** Called on each press of the share button, for an event of the caller. */
  CTEventLog?: () => void;
}

/** Draws a compliment as a card and shares it. Fills a full-screen modal. */
export function ComplimentStickerShare({ showShareSticker, goBack, CTEventLog }: Props) {
  const text = useText();
  const profile = useMain((main) => main.profile);
  const { stickerInfo, stickerType, aggregatedStickerData, customerReview } = showShareSticker;
  const { card, capture, isCapturing } = useCardCapture();
  const sharing = useShare();
  const isTotal = stickerType === 'AGGREGATED';
  const count = aggregatedStickerData?.count;

  function share() {
    trackTap({
      button: buttonNames.SHARE_ON_SOCIAL_MEDIA,
      screen,
      shareType: 'Sharing Appreciation Review Sticker',
      stickerType: stickerInfo.text,
      ...(isTotal ? { appreciationCount: count } : { reviewContent: customerReview?.content }),
    });
    CTEventLog?.();
    capture(openSheet);
  }

  function openSheet(url: string) {
    const store = profile ?? {};
    const { message } = isTotal
      ? shareAggregatedSticker(count, stickerInfo.text, store, CAMPAIGN)
      : shareCustomerSticker(customerReview?.content, stickerInfo.text, store, CAMPAIGN);
    void sharing.share({ message, picture: url });
  }

  return (
    <Page screen={screen} pageTitle={text('REVIEWS_RATING')} onPageBack={goBack}>
      {sharing.sheet}
      <View style={styles.middle}>
        <CapturableCard card={card} style={styles.card}>
          <View style={styles.burst}>
            <CelebrationIllustration />
          </View>
          <View style={styles.capsule}>
            <View style={styles.column}>
              {isTotal ? (
                <>
                  <AppText weight="BLACK" align="center">
                    {'I received'}
                  </AppText>
                  {count !== undefined && (
                    <AppText weight="BLACK" align="center">
                      {`${formatNumber(count)} ${count === 1 ? 'compliment' : 'compliments'}!`}
                    </AppText>
                  )}
                </>
              ) : (
                <>
                  <AppText align="center">{'I received a compliment from'}</AppText>
                  {customerReview && (
                    <AppText weight="BLACK" color="BLUE" align="center" numberOfLines={1}>
                      {customerReview.customer_name || 'Kirovo User'}
                    </AppText>
                  )}
                </>
              )}
              <View style={styles.sticker}>
                <AppImage
                  source={stickerInfo.url}
                  contentFit="contain"
                  label=""
                  style={StyleSheet.absoluteFill}
                />
                {isTotal && count !== undefined && (
                  <View style={styles.badge}>
                    <AppText size="XL" weight="BOLD" color="WHITE">
                      {formatNumber(count)}
                    </AppText>
                  </View>
                )}
              </View>
              <AppText weight="BLACK" color="PINK" align="center">
                {stickerInfo.text}
              </AppText>
            </View>
          </View>
        </CapturableCard>
      </View>
      <View style={styles.bar}>
        <Button
          label={text('SHARE_WITH_CUSTOMERS').toUpperCase()}
          color="BLUE"
          textStyles={{ weight: 'BLACK' }}
          isBusy={isCapturing}
          onPress={share}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.BLACK },
  card: {
    width: '100%',
    // No wider than the drawing behind it, which matters in a wide browser window.
    maxWidth: 500,
    height: 360,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  burst: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  capsule: {
    width: 360,
    alignItems: 'center',
    paddingVertical: SPACERS[4],
    borderRadius: 75,
    backgroundColor: COLORS.WHITE,
  },
  column: { width: 180, alignItems: 'center' },
  sticker: { width: 160, height: 160, marginVertical: SPACERS[1] },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 40,
    alignItems: 'center',
    paddingHorizontal: SPACERS[2],
    borderRadius: 20,
    backgroundColor: COLORS.PINK,
  },
  bar: { padding: SPACERS[4], backgroundColor: COLORS.WHITE },
});
