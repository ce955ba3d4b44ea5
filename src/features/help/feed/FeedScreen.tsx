import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { Spinner } from '@/ui/Spinner';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { FeedPostCard } from './FeedPostCard';
import { useFeed } from './useFeed';

/** A single post, opened by a deep link. */
export function FeedScreen() {
  const navigator = useNavigator();
  const text = useText();
  const { feedId } = useRouteParams<'Feed'>();
  const isSignedIn = useMain((main) => main.stores !== null);

  useEffect(() => {
    if (!feedId) navigator.replace(isSignedIn ? 'KnowledgeCenter' : 'Auth');
  }, [feedId, isSignedIn, navigator]);

  return (
    <Page ground="GREY_LIGHTER" screen={screenNames.KIROVO_DAILY} pageTitle={text('KIROVO_DAILY')}>
      {feedId ? <Post key={feedId} feedId={feedId} /> : null}
    </Page>
  );
}

function Post({ feedId }: { feedId: string }) {
  const { feed, retry, handleLikePatch } = useFeed(feedId);
  if (feed.kind === 'loading') return <Spinner style={styles.spinner} />;
  if (feed.kind === 'failed') return <ErrorRetry showImage handleRetry={retry} />;
  return (
    <ScrollView>
      <FeedPostCard item={feed.data} handleLikePatch={handleLikePatch} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ spinner: { padding: SPACERS[6] } });
