import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { languages } from '@/core/constants/languages';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import type { LanguageCode } from '@/core/texts';
import { AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { ChevronDownIcon } from '@/ui/drawings/ChevronDownIcon';
import { RadioListSheet } from '@/ui/sheets/RadioListSheet';
import { knowledgeCenterStyles } from '@/ui/styles/knowledgeCenterStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

const ROWS = languages.map(({ value, nativeTitle }) => ({ value, displayText: nativeTitle }));

interface Props {
  languageCode: LanguageCode;
  onUpdate: (languageCode: LanguageCode) => void;
}

/** Shows the language of the posts in the header, and opens the sheet to change it. */
export function ContentLanguageButton({ languageCode, onUpdate }: Props) {
  const text = useText();
  const [isOpen, setIsOpen] = useState(false);
  const [selectedLanguage, setSelectedLanguage] = useState(languageCode);

  function open() {
    const button = buttonNames.KNOWLEDGE_CENTER_LANGUAGE_CLICKED;
    trackTap({ button, screen: screenNames.KNOWLEDGE_CENTER, selectLanguage: languageCode });
    setSelectedLanguage(languageCode);
    setIsOpen(true);
  }

  function update() {
    setIsOpen(false);
    onUpdate(selectedLanguage);
  }

  return (
    <>
      <Touchable style={[knowledgeCenterStyles().languageContainer, styles.button]} onPress={open}>
        <AppText size="MD" color="WHITE">
          {ROWS.find(({ value }) => value === languageCode)?.displayText}
        </AppText>
        <ChevronDownIcon width={16} height={16} color={COLORS.WHITE} />
      </Touchable>
      <RadioListSheet
        show={isOpen}
        type={AppModalType.BOTTOM_SHEET}
        closeButton
        heading={text('CHANGE_LANGUAGE_BTN')}
        idField="value"
        data={ROWS}
        selectedItem={selectedLanguage}
        submitMeta={{
          displayText: text('UPDATE'),
          buttonStyles: styles.update,
          textStyles: { weight: 'BOLD', size: 'XREG' },
          onSubmit: update,
        }}
        onSelectItem={({ value }) => setSelectedLanguage(value)}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { gap: SPACERS[1], borderColor: COLORS.WHITE },
  update: { backgroundColor: COLORS.GREEN },
});
