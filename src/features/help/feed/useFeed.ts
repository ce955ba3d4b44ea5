import { lookIfUnsure } from '@/core/api/failures';
import { NO_ANSWER } from '@/core/api/http';
import { dailyLike, monolithDaily } from '@/core/api/knowledgeApi';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useRequest } from '@/core/hooks/useRequest';
import { watchSession } from '@/core/session/watchSession';

/** Loads one post and likes it. */
export function useFeed(feedId: string) {
  const feed = useRequest({ query: feedId, load: (id, signal) => monolithDaily('GET', {}, id, signal) });
  const { runAlone } = useOneAtATime<'like'>();
  const tellFailure = useFailureToast(feed.data?.heading);

  async function like() {
    const { isSameShop } = watchSession();
    const answer = await lookIfUnsure(
      await dailyLike('PATCH', feedId, { isLiked: true }),
      async () => (isSameShop() ? monolithDaily('GET', {}, feedId) : NO_ANSWER),
      ({ isLiked }) => isLiked === true,
    );
    if (answer.ok) feed.change((post) => ({ ...post, isLiked: true }));
    else tellFailure();
  }

  return { feed: feed.state, retry: feed.retry, handleLikePatch: () => void runAlone('like', like) };
}
