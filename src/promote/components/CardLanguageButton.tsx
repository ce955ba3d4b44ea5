import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { languages } from '@/core/constants/languages';
import { AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { ChevronDownIcon } from '@/ui/drawings/ChevronDownIcon';
import { RadioListSheet, type RadioRow } from '@/ui/sheets/RadioListSheet';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** The marketplace writes daily cards in these. */
const CARD_LANGUAGES: RadioRow[] = languages.slice(0, 2).map(({ code, title, nativeTitle }) => ({
  value: code,
  displayText: title === nativeTitle ? title : `${title}\n${nativeTitle}`,
}));

interface Props {
  /** The language of the cards on the page. */
  cardLanguage: string;
  onChange: (language: string) => void;
}

/** Shows the language of the daily cards, and asks for another one. */
export function CardLanguageButton({ cardLanguage, onChange }: Props) {
  const text = useText();
  /** Set while the sheet is open. */
  const [choice, setChoice] = useState<string | null>(null);
  const name = languages.find(({ code }) => code === cardLanguage)?.nativeTitle;

  function update() {
    setChoice(null);
    if (choice) onChange(choice);
  }

  return (
    <>
      <Touchable
        aria-label={`${text('CHANGE_LANGUAGE_BTN')}: ${name}`}
        style={styles.button}
        onPress={() => setChoice(cardLanguage)}
      >
        <AppText size="SM" color="WHITE">
          {name}
        </AppText>
        <ChevronDownIcon width={12} height={12} color={COLORS.WHITE} />
      </Touchable>
      <RadioListSheet
        show={choice !== null}
        type={AppModalType.BOTTOM_SHEET}
        heading={text('CHANGE_LANGUAGE_BTN')}
        closeButton
        idField="value"
        data={CARD_LANGUAGES}
        selectedItem={choice}
        onSelectItem={({ value }) => setChoice(String(value))}
        onClose={() => setChoice(null)}
        submitMeta={{
          displayText: text('UPDATE'),
          onSubmit: update,
          buttonStyles: { backgroundColor: COLORS.GREEN },
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[1],
    padding: SPACERS[1],
    borderWidth: 1,
    borderRadius: 4,
    borderColor: COLORS.WHITE,
  },
});
