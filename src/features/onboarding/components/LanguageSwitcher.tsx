import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { languages } from '@/core/constants/languages';
import { changeLanguage } from '@/core/session/language';
import { useMain } from '@/core/state/hooks';
import { AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { ChevronDownIcon } from '@/ui/drawings/ChevronDownIcon';
import { RadioListSheet } from '@/ui/sheets/RadioListSheet';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** Shows the app's language in a top bar. A press opens the choice of languages. */
export function LanguageSwitcher() {
  const text = useText();
  const language = useMain((main) => main.language);
  const current = languages.find(({ code }) => code === language);
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <Touchable style={styles.pill} onPress={() => setIsOpen(true)}>
        <AppText weight="BLACK" color="BLUE">
          {current?.displayText}
        </AppText>
        <ChevronDownIcon color={COLORS.BLUE} />
      </Touchable>
      <RadioListSheet
        show={isOpen}
        onClose={() => setIsOpen(false)}
        type={AppModalType.BOTTOM_SHEET}
        heading={text('SELECT_AN_OPTION')}
        closeButton
        idField="code"
        data={languages}
        selectedItem={current?.code}
        onSelectItem={({ code }) => changeLanguage(code)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: SPACERS[4],
    paddingRight: SPACERS[2],
    paddingVertical: SPACERS[2],
    borderRadius: 24,
    backgroundColor: COLORS.WHITE,
  },
});
