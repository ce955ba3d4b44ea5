import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { KnowledgeCenterPost } from '@/core/api/types/knowledge';
import { extractVideoId, youtube } from '@/core/helpers/videos';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { PlayCircleIcon } from '@/ui/drawings/PlayCircleIcon';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { Spinner } from '@/ui/Spinner';
import { knowledgeCenterStyles } from '@/ui/styles/knowledgeCenterStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { isVideo, openPost, trackPost, useSharePost } from './postActions';

interface Props {
  item: KnowledgeCenterPost;
  /** The section that the knowledge centre scrolls to when the retailer comes back from the player. */
  kcSectionKey?: string;
  selectedTag?: string;
}

/** A post in half the width of the window. */
export function KnowledgeCenterCard({ item, kcSectionKey = '', selectedTag = '' }: Props) {
  const navigator = useNavigator();
  const text = useText();
  const looks = knowledgeCenterStyles();
  const width = useWindowDimensions().width / 2 - SPACERS[8];
  const { sharePost, isPreparing } = useSharePost(screenNames.KNOWLEDGE_CENTER);
  const videoId = extractVideoId(item.url);

  function open() {
    openPost(navigator, item, { heading: 'Knowledge Center Card', kcSectionKey, selectedTag });
    const button = isVideo(item) ? buttonNames.VIDEO_POST : buttonNames.IMAGE_POST;
    trackPost(button, screenNames.KNOWLEDGE_CENTER, item);
  }

  return (
    <View style={[styles.card, { width }]}>
      <Touchable
        isPicture
        aria-label={item.heading || text('KNOWLEDGE_CENTER')}
        style={[looks.kcPortraitBox, styles.picture]}
        onPress={open}
      >
        <AppImage
          source={isVideo(item) ? videoId && youtube.videoThumbnail(videoId) : item.url}
          label=""
          placeholder={isVideo(item) ? null : undefined}
          contentFit={isVideo(item) ? 'cover' : 'contain'}
          style={StyleSheet.absoluteFill}
        />
        {isVideo(item) && (
          <View>
            <PlayCircleIcon />
          </View>
        )}
        {item.isNew && (
          <View style={[looks.newTag, styles.newTag]}>
            <AppText size="XS" weight="BOLD">
              {text('NEW').toUpperCase()}
            </AppText>
          </View>
        )}
        <LinearGradient
          // The gradient is dark enough behind both lines of the heading, even on a white picture.
          colors={[COLORS.TRANSPARENT, COLORS.BLACK_80]}
          locations={[0, 0.5]}
          style={[looks.growthTipsText, styles.shade]}
        >
          <AppText size="SM" weight="BOLD" color="WHITE" numberOfLines={2} style={looks.flex1}>
            {item.heading}
          </AppText>
        </LinearGradient>
      </Touchable>
      <Touchable aria-busy={isPreparing} style={styles.share} onPress={() => sharePost(item)}>
        <AppText size="SM" color="BLACK_LIGHT">
          {text('SHARE').toUpperCase()}
        </AppText>
        {isPreparing ? (
          <Spinner size={16} />
        ) : (
          <ShareIcon width={16} height={16} color={COLORS.BLACK_LIGHT} />
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: SPACERS[2],
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.WHITE,
  },
  picture: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.BLACK },
  newTag: { borderTopLeftRadius: 0 },
  shade: { paddingTop: SPACERS[6] },
  share: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[2],
    height: 44,
  },
});
