import type { KnowledgeCenterPost } from '@/core/api/types/knowledge';
import { openUrl } from '@/core/helpers/openUrl';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { Button } from '@/ui/Button';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { useText } from '@/ui/useText';
import { useSharePost } from '../posts/postActions';
import { useStoreOfEvents } from '../posts/useStoreOfEvents';

/** The buttons below a post's video: the post's own link, if it has one, and sharing. */
export function PostButtons({ post }: { post: KnowledgeCenterPost }) {
  const text = useText();
  const store = useStoreOfEvents();
  const { sharePost } = useSharePost(screenNames.YOUTUBE_VIDEO_PLAYER, { withPicture: false });
  const { deeplinkButtonLable: caption, deeplinkButtonUrl: link } = post;

  function follow() {
    if (post.isLiked) return;
    void openUrl(link);
    const name = engagementEvents.KNOWLEDGE_CENTER_SEARCH_VIDEO_CLICKED;
    const fields = {
      ...store,
      'Screen Name': screenNames.KNOWLEDGE_CENTER,
      Video_Clicked: post.url,
      Section: post.contentType,
      CTA_caption: caption,
      CTA_URL: link,
    };
    logEvent(name, fields);
    weLogEvent({ BUTTON: name, ...fields });
  }

  return (
    <>
      {caption && link ? (
        <Button color="BLUE" label={caption} textStyles={{ size: 'SM', weight: 'BLACK' }} onPress={follow} />
      ) : null}
      <Button label={text('SHARE').toUpperCase()} Icon={ShareIcon} onPress={() => sharePost(post)} />
    </>
  );
}
