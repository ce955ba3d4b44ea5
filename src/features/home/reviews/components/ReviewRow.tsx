import { StyleSheet, View } from 'react-native';
import type { StoreReview } from '@/core/api/types/home';
import { convertDateToDaysAgo } from '@/core/helpers/dateTexts';
import { getInitials } from '@/core/helpers/names';
import { useToday } from '@/core/hooks/useToday';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { CustomerIcon } from '@/ui/drawings/CustomerIcon';
import { StarIcon } from '@/ui/drawings/StarIcon';
import { COLORS, SPACERS } from '@/ui/theme';
import type { ShowShareSticker } from '../types';
import { StickerRow } from './StickerRow';

const PICTURE_SIZE = 64;
const STARS = [1, 2, 3, 4, 5];

interface Props {
  review: StoreReview;
  onPressSticker: (sticker: ShowShareSticker) => void;
}

/** A customer's review. */
export function ReviewRow({ review, onPressSticker }: Props) {
  const { customer_name, created_at, rating, content, sticker } = review;
  const today = useToday();
  return (
    <View style={styles.row}>
      <View style={styles.head}>
        <CustomerPicture review={review} />
        <View style={styles.nameAndStars}>
          <View style={styles.line}>
            <AppText size="SM" weight="BOLD" numberOfLines={1} style={styles.name}>
              {customer_name}
            </AppText>
            <AppText size="SM" color="BLACK_LIGHTER">
              {convertDateToDaysAgo(created_at ?? '', today, true)}
            </AppText>
          </View>
          <View accessible role="img" aria-label={`${rating} / ${STARS.length}`} style={styles.stars}>
            {STARS.map((star) => (
              <StarIcon
                key={star}
                width={16}
                height={16}
                color={star <= rating ? COLORS.PINK : COLORS.GREY_LIGHT}
              />
            ))}
          </View>
        </View>
      </View>
      {!!content && (
        <AppText size="SM" style={styles.content}>
          {content}
        </AppText>
      )}
      {!!sticker?.length && (
        <StickerRow
          // The list reuses its rows for other reviews. The key makes their stickers start at the first one.
          key={review.id}
          stickers={sticker.map((key) => ({ key }))}
          inset={SPACERS[4]}
          onPress={(stickerInfo) =>
            onPressSticker({
              feedbackType: stickerInfo.title,
              stickerType: 'SINGLE',
              aggregatedStickerData: null,
              customerReview: review,
              stickerInfo,
            })
          }
        />
      )}
    </View>
  );
}

/** The customer's initials, which the picture covers once it has loaded. */
function CustomerPicture({ review }: { review: StoreReview }) {
  const initials = getInitials(review.customer_name);
  return (
    <View style={styles.picture} aria-hidden>
      {initials ? (
        <AppText size="XXL" weight="BLACK" color="BLUE">
          {initials}
        </AppText>
      ) : (
        <CustomerIcon circleFill={COLORS.BLUE_LIGHT} />
      )}
      {!!review.customer_image_url && (
        <AppImage
          source={review.customer_image_url}
          label=""
          placeholder={null}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: SPACERS[3], paddingVertical: SPACERS[4], backgroundColor: COLORS.WHITE },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[3], paddingHorizontal: SPACERS[4] },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: PICTURE_SIZE / 2,
    backgroundColor: COLORS.BLUE_LIGHT_80,
  },
  nameAndStars: { flex: 1, gap: SPACERS[2] },
  line: { flexDirection: 'row', gap: SPACERS[2] },
  name: { flex: 1 },
  stars: { flexDirection: 'row', alignSelf: 'flex-start', gap: SPACERS[1] },
  content: { paddingHorizontal: SPACERS[4] },
});
