import { StyleSheet, View } from 'react-native';
import type { KnowledgeCenterPost } from '@/core/api/types/knowledge';
import { extractVideoId, youtube } from '@/core/helpers/videos';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { LikeIcon } from '@/ui/drawings/LikeIcon';
import { PlayCircleIcon } from '@/ui/drawings/PlayCircleIcon';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { knowledgeCenterStyles } from '@/ui/styles/knowledgeCenterStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { openPost, trackPost, useSharePost } from '../posts/postActions';

const SCREEN = screenNames.KNOWLEDGE_CENTER_FEED;

interface Props {
  item: KnowledgeCenterPost;
  handleLikePatch: () => void;
}

/** A post in full width, with buttons to like and share it. */
export function FeedPostCard({ item, handleLikePatch }: Props) {
  const text = useText();
  const { sharePost, isPreparing } = useSharePost(SCREEN);

  function like() {
    trackPost(buttonNames.LIKE_FEEDS, SCREEN, item);
    handleLikePatch();
  }

  return (
    <View style={styles.card}>
      <Content post={item} />
      <View style={styles.actions}>
        {item.isLiked ? (
          <View style={styles.liked}>
            <LikeIcon isFilled color={COLORS.GREEN} />
            <AppText weight="BOLD" color="GREEN_DARK_1" style={styles.label}>
              {text('LIKED')}
            </AppText>
          </View>
        ) : (
          <Touchable style={[styles.liked, styles.like]} onPress={like}>
            <LikeIcon color={COLORS.GREEN} />
            <AppText weight="BOLD" color="GREEN_DARK_1" style={styles.label}>
              {text('LIKE')}
            </AppText>
          </Touchable>
        )}
        <Button
          label={text('SHARE')}
          Icon={ShareIcon}
          isBusy={isPreparing}
          style={styles.share}
          onPress={() => sharePost(item)}
        />
      </View>
    </View>
  );
}

function Content({ post }: { post: KnowledgeCenterPost }) {
  const navigator = useNavigator();
  const looks = knowledgeCenterStyles();
  const videoId = extractVideoId(post.url);
  const name = post.heading || 'Kirovo Feed';

  function open(button: string) {
    openPost(navigator, post, { heading: name });
    trackPost(button, SCREEN, post);
  }

  const texts = (
    <View style={styles.texts}>
      {post.heading ? <AppText weight="BOLD">{post.heading}</AppText> : null}
      {post.subHeading ? (
        <AppText size="SM" color="BLACK_LIGHT">
          {post.subHeading}
        </AppText>
      ) : null}
    </View>
  );

  switch (post.contentType) {
    case 'VIDEO_POST':
      return (
        <>
          {videoId !== null && (
            <View style={[looks.imageContainer, styles.video]}>
              <AppImage
                source={youtube.videoThumbnail(videoId)}
                label=""
                placeholder={null}
                style={StyleSheet.absoluteFill}
              />
              <Touchable isPicture aria-label={name} onPress={() => open(buttonNames.VIDEO_POST)}>
                <PlayCircleIcon />
              </Touchable>
            </View>
          )}
          {texts}
        </>
      );
    case 'IMAGE_POST':
      return (
        <>
          <Touchable
            isPicture
            aria-label={name}
            disabled={!post.deeplink}
            style={[looks.imageContainer, styles.picture]}
            onPress={() => open(buttonNames.IMAGE_POST)}
          >
            <AppImage source={post.url} label="" contentFit="contain" style={looks.image} />
          </Touchable>
          {texts}
        </>
      );
    case 'TEXT_POST':
      return (
        <Touchable disabled={!post.deeplink} onPress={() => open(buttonNames.TEXT_POST)}>
          {texts}
        </Touchable>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  card: { backgroundColor: COLORS.WHITE },
  video: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.BLACK },
  picture: { borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHT },
  texts: { gap: SPACERS[1], paddingTop: SPACERS[2], paddingHorizontal: SPACERS[4] },
  actions: { flexDirection: 'row', gap: SPACERS[2], padding: SPACERS[4] },
  liked: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[2],
    minHeight: 48,
    paddingHorizontal: SPACERS[2],
  },
  like: { borderWidth: 1, borderRadius: 8, borderColor: COLORS.GREEN },
  label: { flexShrink: 1 },
  share: { flex: 1 },
});
