import { ScrollView, StyleSheet, View } from 'react-native';
import { screenNames } from '@/core/services/eventNames';
import { AppText } from '@/ui/AppText';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { SearchField } from '@/ui/form/SearchField';
import { Page } from '@/ui/Page';
import { Spinner } from '@/ui/Spinner';
import { knowledgeCenterStyles } from '@/ui/styles/knowledgeCenterStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { NoVideos } from '../posts/NoVideos';
import { ContentLanguageButton } from './ContentLanguageButton';
import { SearchResults } from './SearchResults';
import { SectionList } from './SectionList';
import { hasRow } from './sectionRow';
import { useKnowledgeCenter } from './useKnowledgeCenter';

export function KnowledgeCenterScreen() {
  const centre = useKnowledgeCenter();
  const { sections, search, selectedTag } = centre;
  const looks = knowledgeCenterStyles();
  const found = sections.kind === 'ready' ? sections.data.data.result.filter(hasRow) : null;

  /** Returns false, so that the touch still reaches the control below. */
  function closeResults() {
    if (search.searchResult) search.stopSearching();
    return false;
  }

  return (
    <Page
      ground="GREY_LIGHTER"
      screen={screenNames.KNOWLEDGE_CENTER}
      headerActionElement={
        <ContentLanguageButton languageCode={centre.languageCode} onUpdate={centre.updateLanguage} />
      }
    >
      <View style={looks.flex1}>
        <View style={styles.band}>
          <SearchField
            placeholder="Search"
            value={search.searchText}
            style={[styles.search, search.searchResult && looks.bottomRadius0]}
            onFocus={centre.beginSearch}
            onChangeText={search.handleChangeSearch}
            onClear={search.stopSearching}
          />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.tags}
          >
            {centre.tags.map(({ key, label }, index) => (
              <Touchable
                key={key ?? index}
                role="checkbox"
                aria-checked={key === selectedTag}
                style={[looks.filterTag, key === selectedTag && looks.backgroundColorWhite]}
                onPress={() => centre.handleChangeTag(key ?? '')}
              >
                <AppText size="SM" weight="BLACK" color={key === selectedTag ? 'BLUE' : 'WHITE'}>
                  {label}
                </AppText>
              </Touchable>
            ))}
          </ScrollView>
        </View>
        <View style={looks.flex1} onStartShouldSetResponderCapture={closeResults}>
          {sections.kind === 'loading' && <Spinner style={looks.flex1} />}
          {sections.kind === 'failed' && <ErrorRetry showImage handleRetry={centre.handleLoad} />}
          {found?.length === 0 && <NoVideos />}
          {found && found.length > 0 && (
            <SectionList sections={found} selectedTag={selectedTag} onSeeAll={centre.seeAll} />
          )}
        </View>
        {search.searchResult && (
          <SearchResults
            sections={search.searchResult}
            isLoading={search.loadingSearchResult}
            onOpenSection={centre.openFoundSection}
            onOpenPost={centre.openFoundPost}
          />
        )}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  band: { paddingTop: SPACERS[3], backgroundColor: COLORS.BLUE },
  search: { marginHorizontal: SPACERS[4] },
  tags: { paddingVertical: SPACERS[3], paddingHorizontal: SPACERS[4] },
});
