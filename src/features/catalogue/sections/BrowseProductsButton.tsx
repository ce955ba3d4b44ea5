import { ScrollView, StyleSheet } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { BrowsePill } from './BrowsePill';
import type { SectionEntry } from './sectionEntries';

interface Props {
  sections: SectionEntry[];
  showSection: boolean;
  toggleSubCategorySection: () => void;
  onSelectCategory: (section: SectionEntry) => void;
}

/** A floating button with a sheet to jump to a section of the page. */
export function BrowseProductsButton({
  sections,
  showSection,
  toggleSubCategorySection,
  onSelectCategory,
}: Props) {
  const text = useText();

  // A sheet can still be pressed while it slides out.
  function close() {
    if (showSection) toggleSubCategorySection();
  }

  function choose(section: SectionEntry) {
    close();
    onSelectCategory(section);
  }

  const rows = (
    <ScrollView
      showsVerticalScrollIndicator={false}
      fadingEdgeLength={120}
      contentContainerStyle={styles.list}
    >
      {sections.map((section) => (
        <Touchable key={section.key} style={styles.row} onPress={() => choose(section)}>
          <AppText weight={section.onView ? 'BOLD' : 'NORMAL'} color={section.onView ? 'BLUE' : 'BLACK'}>
            {section.label}
          </AppText>
        </Touchable>
      ))}
    </ScrollView>
  );
  return (
    <>
      <BrowsePill label={text('BROWSE_PRODUCTS')} place="centre" onPress={toggleSubCategorySection} />
      <AppModal
        show={showSection}
        type={AppModalType.BOTTOM_SHEET}
        label={text('BROWSE_PRODUCTS')}
        scrollsBody={false}
        body={rows}
        onClose={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: SPACERS[2] },
  row: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
  },
});
