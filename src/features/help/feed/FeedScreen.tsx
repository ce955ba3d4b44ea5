import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { AppHeader } from '@/ui/AppHeader';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Spinner } from '@/ui/Spinner';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { FeedPostCard } from './FeedPostCard';
import { useFeed } from './useFeed';

/** One post, as a link opens it. */
export function FeedScreen() {
  const navigator = useNavigator();
  const text = useText();
  const { feedId } = useRouteParams<'Feed'>();
  const isSignedIn = useMain((main) => main.stores !== null);

  useEffect(() => {
    if (!feedId) navigator.replace(isSignedIn ? 'KnowledgeCenter' : 'Auth');
  }, [feedId, isSignedIn, navigator]);

  return (
    <View style={styles.page}>
      <AppHeader
        screen={screenNames.KIROVO_DAILY}
        pageTitle={text('KIROVO_DAILY')}
        onPageBack={() => backHandler(navigator)}
      />
      {feedId ? <Post feedId={feedId} /> : null}
    </View>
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

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER },
  spinner: { padding: SPACERS[6] },
});
