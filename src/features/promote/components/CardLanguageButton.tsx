import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { languages } from '@/core/constants/languages';
import { AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { ChevronDownIcon } from '@/ui/drawings/ChevronDownIcon';
import { RadioListSheet } from '@/ui/sheets/RadioListSheet';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** The sheet offers these two only. At first the cards come in the app's language, whichever it is. */
const CARD_LANGUAGES = languages.slice(0, 2);

interface Props {
  /** The code of the language that the cards on the page have. */
  cardLanguage: string;
  onChange: (language: string) => void;
}

/** Shows the language of the daily cards. A press opens a sheet to change it. */
export function CardLanguageButton({ cardLanguage, onChange }: Props) {
  const text = useText();
  /** The language marked in the sheet, null while the sheet is closed. */
  const [choice, setChoice] = useState<string | null>(null);
  const cardText = languages.find(({ code }) => code === cardLanguage)?.nativeTitle;

  const rows = CARD_LANGUAGES.map(({ code, title, nativeTitle }) => ({
    value: code as string,
    displayText: (
      <View style={styles.language}>
        <AppText weight={code === choice ? 'BOLD' : 'NORMAL'} color={code === choice ? 'BLUE' : 'BLACK'}>
          {title}
        </AppText>
        <AppText size="SM" color="BLACK_LIGHTER">
          {nativeTitle}
        </AppText>
      </View>
    ),
  }));

  function update() {
    setChoice(null);
    if (choice) onChange(choice);
  }

  return (
    <>
      <Touchable
        aria-label={`${text('CHANGE_LANGUAGE_BTN')}: ${cardText}`}
        style={styles.button}
        onPress={() => setChoice(cardLanguage)}
      >
        <AppText size="SM" color="WHITE">
          {cardText}
        </AppText>
        <ChevronDownIcon width={12} height={12} color={COLORS.WHITE} />
      </Touchable>
      <RadioListSheet
        show={choice !== null}
        type={AppModalType.BOTTOM_SHEET}
        heading={text('CHANGE_LANGUAGE_BTN')}
        closeButton
        idField="value"
        data={rows}
        selectedItem={choice}
        onSelectItem={({ value }) => setChoice(value)}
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
  language: { flex: 1 },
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
