import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import type { KnowledgeCenterPost, KnowledgeCenterSection } from '@/core/api/types/knowledge';
import { AppText } from '@/ui/AppText';
import { Spinner } from '@/ui/Spinner';
import { knowledgeCenterStyles } from '@/ui/styles/knowledgeCenterStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  sections: KnowledgeCenterSection[];
  isLoading: boolean;
  onOpenSection: (section: KnowledgeCenterSection) => void;
  onOpenPost: (section: KnowledgeCenterSection, post: KnowledgeCenterPost) => void;
}

/** A panel of search results that overlays the page below the search field. */
export function SearchResults({ sections, isLoading, onOpenSection, onOpenPost }: Props) {
  const text = useText();
  return (
    <ScrollView
      role="list"
      keyboardShouldPersistTaps="handled"
      // On a small phone the keyboard covers the last results.
      onScrollBeginDrag={Keyboard.dismiss}
      style={[knowledgeCenterStyles().searchResultSection, styles.panel]}
    >
      {isLoading && <Spinner style={styles.note} />}
      {!isLoading && sections.length === 0 && (
        <AppText weight="BOLD" align="center" style={styles.note}>
          {text('NO_RESULT_FOUND')}
        </AppText>
      )}
      {!isLoading &&
        sections.map((section, index) => (
          <View key={section.sectionKey ?? index} role="listitem" style={styles.section}>
            <Touchable style={styles.row} onPress={() => onOpenSection(section)}>
              <AppText weight="BOLD">{section.heading}</AppText>
            </Touchable>
            {section.feeds?.map((post) => (
              <Touchable key={post.id} style={styles.row} onPress={() => onOpenPost(section, post)}>
                <AppText size="MD" color="BLACK_LIGHT" numberOfLines={1}>
                  {post.heading}
                </AppText>
              </Touchable>
            ))}
          </View>
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: { boxShadow: '0 6px 10px #00000033' },
  note: { padding: SPACERS[4] },
  section: { borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  row: { justifyContent: 'center', minHeight: 44, paddingHorizontal: SPACERS[3] },
});
