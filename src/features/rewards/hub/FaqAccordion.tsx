import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronDownIcon } from '@/ui/drawings/ChevronDownIcon';
import { ChevronUpIcon } from '@/ui/drawings/ChevronUpIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';

interface Props<Row> {
  accordionData: Row;
  selectedAccordion?: Row;
  /** Called with the row that was opened, or with nothing when the row was closed. */
  onSelectAccordion?: (row?: Row) => void;
  question: ReactNode;
  answer: ReactNode;
}

/** A question that shows its answer when pressed. */
export function FaqAccordion<Row extends { id: number }>({
  accordionData,
  selectedAccordion,
  onSelectAccordion,
  question,
  answer,
}: Props<Row>) {
  const isOpen = selectedAccordion?.id === accordionData.id;
  return (
    <View style={styles.row}>
      <Touchable
        aria-expanded={isOpen}
        style={styles.line}
        onPress={() => onSelectAccordion?.(isOpen ? undefined : accordionData)}
      >
        <View style={styles.question}>{question}</View>
        <View style={styles.chevron}>{isOpen ? <ChevronUpIcon /> : <ChevronDownIcon />}</View>
      </Touchable>
      {isOpen && <View style={styles.answer}>{answer}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHT },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 52 },
  question: { width: '90%' },
  chevron: { width: '10%', alignItems: 'flex-end' },
  answer: { marginTop: SPACERS[1], marginBottom: SPACERS[3] },
});
