import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { engagementEvents } from '@/core/services/eventNames';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';
import { SectionsIcon } from '../drawings/SectionsIcon';

interface Props<Section> {
  sections: Section[];
  isHidden: boolean;
  onView: () => Section | undefined;
  scrollTo: (section: Section) => void;
}

/** The floating SECTIONS button and its sheet, which scrolls to the chosen card. */
export function SectionsButton<Section extends { CTKey: string; label: string }>(props: Props<Section>) {
  const { sections, isHidden, onView, scrollTo } = props;
  const { sectionButton, sectionBottomSheet } = useAnalyticsStyles();
  const text = useText();
  const track = useAnalyticsEvents();
  const [showSection, setShowSection] = useState(false);
  const [current, setCurrent] = useState<string | false>(false);

  function open() {
    const CTKey = onView()?.CTKey ?? false;
    track(engagementEvents.ANALYTICS_CTA_CLICKED, {
      CurrentSection_Displayed: CTKey,
      CTA_Clicked: 'Section',
    });
    setCurrent(CTKey);
    setShowSection(true);
  }

  function choose(section: Section) {
    track(engagementEvents.ANALYTICS_CTA_SELECTED, {
      CurrentSection_Displayed: current,
      NewSection_Selected: section.label,
      CTA_Clicked: 'Section',
    });
    setShowSection(false);
    scrollTo(section);
  }

  return (
    <>
      {!isHidden && (
        <Touchable underlayColor={COLORS.BLUE_DARK} style={sectionButton} onPress={open}>
          <SectionsIcon width={16} height={16} color={COLORS.WHITE} />
          <AppText size="SM" weight="BOLD" color="WHITE">
            {text('SECTIONS').toUpperCase()}
          </AppText>
        </Touchable>
      )}
      <AppModal
        show={showSection}
        onClose={() => setShowSection(false)}
        type={AppModalType.BOTTOM_SHEET}
        label={text('SECTIONS')}
        style={{ modalContainer: [sectionBottomSheet, styles.sheet] }}
        body={sections.map((section) => {
          const isOnView = section.CTKey === current;
          return (
            <Touchable
              key={section.CTKey}
              aria-label={section.label}
              style={styles.row}
              onPress={() => choose(section)}
            >
              <AppText size="XXXL" weight="BLACK" color="BLUE" style={styles.dot}>
                {isOnView ? '·' : ' '}
              </AppText>
              <AppText
                weight={isOnView ? 'BOLD' : 'NORMAL'}
                color={isOnView ? 'BLUE' : 'BLACK'}
                style={styles.label}
              >
                {section.label}
              </AppText>
            </Touchable>
          );
        })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: SPACERS[2] },
  // This height cuts the last visible row in half, which shows that the list scrolls.
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 49, paddingHorizontal: SPACERS[4] },
  dot: { width: SPACERS[5] },
  label: { flex: 1 },
});
