import type { KnowledgeCenterPost } from '@/core/api/types/knowledge';
import { openUrl } from '@/core/helpers/openUrl';
import { extractVideoId } from '@/core/helpers/videos';
import type { ParamsOf, StackNavigator } from '@/core/navigation/routes';
import { buttonNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { feedShare } from '@/ui/share/shareTemplates';
import { useShare } from '@/ui/share/useShare';

export const isVideo = (post: KnowledgeCenterPost) => post.contentType === 'VIDEO_POST';

type Player = Pick<ParamsOf<'YoutubeHelp'>, 'heading' | 'kcSectionKey' | 'selectedTag'>;

/**
 * Plays a video post (`player.heading` is used if the post has no heading), or opens the deep link of another post.
 */
export function openPost(navigator: StackNavigator, post: KnowledgeCenterPost, player: Player) {
  if (isVideo(post)) {
    const heading = post.heading || player.heading;
    navigator.navigate('YoutubeHelp', {
      ...player,
      heading,
      videoId: extractVideoId(post.url),
      dailyPost: post,
    });
  } else if (post.deeplink) {
    void openUrl(post.deeplink);
  }
}

export function trackPost(button: string, screen: string, post: KnowledgeCenterPost) {
  const { feedType, id, heading, subHeading, url, deeplink } = post;
  trackTap({ button, screen, postType: feedType, id, heading, subHeading, url, deeplink });
}

/** Shares a post through the phone's share dialog. `withPicture: false` leaves the picture of a picture post out. */
export function useSharePost(screen: string, { withPicture = true } = {}) {
  const { share, isPreparing } = useShare();

  function sharePost(post: KnowledgeCenterPost) {
    trackPost(buttonNames.SHARE_FEEDS, screen, post);
    const hasPicture = withPicture && post.contentType === 'IMAGE_POST';
    const picture = hasPicture ? { picture: post.url, fetchesFirst: true } : {};
    void share({ message: feedShare(post).message, skipsSheet: true, ...picture });
  }

  return { sharePost, isPreparing };
}
