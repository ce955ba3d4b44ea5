import { StyleSheet } from 'react-native';
import { type ParamsOf, useRouteParams } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { SearchField } from '@/ui/form/SearchField';
import { Page } from '@/ui/Page';
import { Spinner } from '@/ui/Spinner';
import { COLORS, SPACERS } from '@/ui/theme';
import { NoVideos } from '../posts/NoVideos';
import { PostGrid } from './PostGrid';
import { useSectionFeeds } from './useSectionFeeds';

export function KnowledgeCenterFeedsScreen() {
  const params = useRouteParams<'KnowledgeCenterFeeds'>();
  // The key resets the search and the posts when another deep link changes the parameters.
  return <SectionFeeds key={JSON.stringify(params)} {...params} />;
}

function SectionFeeds({ heading, sectionKey, languageCode, searchText }: ParamsOf<'KnowledgeCenterFeeds'>) {
  const feeds = useSectionFeeds({ sectionKey, languageCode, searchText });

  function withoutPosts() {
    if (feeds.isLoading) return <Spinner style={styles.spinner} />;
    return feeds.hasFailed ? <ErrorRetry showImage handleRetry={feeds.retry} /> : <NoVideos />;
  }

  return (
    <Page screen={screenNames.KNOWLEDGE_CENTER_FEED} pageTitle={heading || screenNames.KNOWLEDGE_CENTER}>
      <SearchField
        placeholder="Search"
        value={feeds.searchText}
        style={styles.search}
        onFocus={feeds.beginSearch}
        onChangeText={feeds.handleChangeSearch}
        onClear={feeds.stopSearching}
      />
      {feeds.posts.length === 0 ? (
        withoutPosts()
      ) : (
        <PostGrid
          posts={feeds.posts}
          isLoading={feeds.isLoading}
          onEndReached={feeds.handleLazyLoad}
          onScrollAtEnd={feeds.retry}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { margin: SPACERS[4], borderWidth: 1, borderColor: COLORS.GREY_LIGHT },
  spinner: { padding: SPACERS[6] },
});
