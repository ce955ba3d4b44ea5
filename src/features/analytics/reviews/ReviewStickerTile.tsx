import { useState } from 'react';
import { View } from 'react-native';
import type { StickerCount } from '@/core/api/types/home';
import { type StickerKey, stickersInfo } from '@/core/constants/stickersInfo';
import { formatNumber } from '@/core/helpers/numbers';
import { engagementEvents } from '@/core/services/eventNames';
import { ComplimentStickerShare } from '@/features/home';
import { AppImage } from '@/ui/AppImage';
import { AppModal } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { NO_PAGE, useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';

const isKnown = (key: string): key is StickerKey => Object.hasOwn(stickersInfo, key);

/** How often customers chose a sticker. Compliments can be shared. Stickers unknown to the app aren't drawn. */
export function ReviewStickerTile({
  item,
  negativeReviews,
}: {
  item: StickerCount;
  negativeReviews: boolean;
}) {
  const styles = useAnalyticsStyles();
  const text = useText();
  const track = useAnalyticsEvents(NO_PAGE);
  const [isSharing, setIsSharing] = useState(false);
  const { key, count } = item;
  if (!isKnown(key) || !(count > 0)) return null;
  const stickerInfo = stickersInfo[key];

  function open() {
    setIsSharing(true);
    track(engagementEvents.ANALYTICS_CTA_CLICKED, {
      Section: 'Positive Reviews',
      CTA_Clicked: 'Open Reviews',
    });
  }

  const logShare = () =>
    track(engagementEvents.ANALYTICS_SHARE_CLICKED, {
      SectionName: 'Positive Reviews',
      Sticker_Name: stickerInfo.text,
      Sticker_Count: count,
    });

  const sticker = (
    <>
      <View style={styles.stickerView}>
        <AppImage source={stickerInfo.url} label="" contentFit="contain" style={styles.flex1} />
        <View style={[styles.stickerCountBox, negativeReviews && styles.backgroundColorRed]}>
          <AppText size="SM" weight="BOLD" color="WHITE">
            {formatNumber(count)}
          </AppText>
        </View>
      </View>
      <AppText
        size="SM"
        weight={negativeReviews ? 'NORMAL' : 'BOLD'}
        color={negativeReviews ? 'RED' : 'BLACK'}
        align="center"
        style={[styles.stickerWidth, styles.marginV1]}
      >
        {stickerInfo.text}
      </AppText>
    </>
  );
  if (negativeReviews) return <View accessible>{sticker}</View>;

  return (
    <View>
      <Touchable style={[styles.flexGrow, styles.alignItemsCenter]} onPress={open}>
        {sticker}
        <View style={[styles.flexCenter, styles.marginTopAuto]}>
          <AppText size="MD" weight="BOLD" color="GREEN" style={styles.marginRight1}>
            {text('SHARE')}
          </AppText>
          <ShareIcon width={14} height={14} color={COLORS.GREEN} />
        </View>
      </Touchable>
      <AppModal
        show={isSharing}
        onClose={() => setIsSharing(false)}
        label={stickerInfo.text}
        body={
          <ComplimentStickerShare
            showShareSticker={{
              stickerType: 'AGGREGATED',
              aggregatedStickerData: item,
              customerReview: null,
              stickerInfo,
              feedbackType: stickerInfo.title,
            }}
            goBack={() => setIsSharing(false)}
            CTEventLog={logShare}
          />
        }
      />
    </View>
  );
}
