import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { languages } from '@/core/constants/languages';
import { backHandler } from '@/core/navigation/backHandler';
import { openShop } from '@/core/navigation/openShop';
import { useNavigator, useRouteName } from '@/core/navigation/routes';
import * as adsAppEvents from '@/core/services/adsAppEvents';
import * as attributionTracking from '@/core/services/attributionTracking';
import { logButtonClick } from '@/core/services/engagementTracking';
import {
  attributionEvents,
  buttonNames,
  funnelEvents,
  marketingEvents,
  screenNames,
} from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { trackTap } from '@/core/services/trackTap';
import { changeLanguage } from '@/core/session/language';
import { routeOf } from '@/core/session/shopSession';
import { useMain } from '@/core/state/hooks';
import type { LanguageCode } from '@/core/texts';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { RadioMarkIcon } from '@/ui/drawings/RadioMarkIcon';
import { Page } from '@/ui/Page';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

const screen = screenNames.CHOOSE_LANGUAGE;

/**
 * The choice of the app's language. A new retailer gets it as `ChooseLanguage`, everybody else as
 * `ChangeLanguage`.
 */
export function ChooseLanguageScreen() {
  const navigator = useNavigator();
  const text = useText();
  const isFirstRun = useRouteName() === 'ChooseLanguage';
  const profile = useMain((main) => main.profile);
  const [selectedCode, setSelectedCode] = useState(useMain((main) => main.language));

  useEffect(() => {
    if (isFirstRun) adsAppEvents.logEvent(funnelEvents.LANGUAGE_PAGE);
  }, [isFirstRun]);

  function select(code: LanguageCode) {
    setSelectedCode(code);
    if (isFirstRun) adsAppEvents.logEvent(funnelEvents.LANGUAGE_PAGE);
    trackTap({ button: buttonNames.SET_LANGUAGE, screen, lngCode: code });
  }

  function submit() {
    const lngCode = selectedCode;
    void changeLanguage(lngCode);
    if (isFirstRun) {
      adsAppEvents.logEvent(funnelEvents.LANGUAGE_SELECTED, { language: lngCode });
      attributionTracking.logEvent(attributionEvents.LANGUAGE_SELECTED, { language: lngCode });
    }
    weLogEvent({ BUTTON: marketingEvents.KV_Language, Page: screen, lngCode });
    logButtonClick({ button: buttonNames.SUBMIT_SET_LANGUAGE, screen, lngCode });
    if (!isFirstRun) backHandler(navigator);
    else if (profile) openShop(navigator, routeOf(profile));
    else navigator.reset({ routes: [{ name: 'StoreList' }] });
  }

  return (
    <Page
      screen={screen}
      pageTitle={isFirstRun ? 'Select Language' : text('CHANGE_LANGUAGE_BTN')}
      isWhiteHeader={isFirstRun}
    >
      <ScrollView style={styles.list}>
        {isFirstRun && (
          <View style={styles.greeting}>
            <AppText size="XBIG" weight="BLACK">
              Choose Language
            </AppText>
            <AppText>अपनी भाषा चुनें</AppText>
          </View>
        )}
        <View role="radiogroup">
          {languages.map(({ code, title, nativeTitle }, index) => {
            const isSelected = code === selectedCode;
            return (
              <Touchable
                key={code}
                role="radio"
                aria-checked={isSelected}
                disabled={isSelected}
                style={[styles.row, index > 0 && styles.ruled]}
                onPress={() => select(code)}
              >
                <View style={styles.words}>
                  <AppText weight={isSelected ? 'BOLD' : 'NORMAL'} color={isSelected ? 'BLUE' : 'BLACK'}>
                    {title}
                  </AppText>
                  <AppText size="SM" color="BLACK_LIGHTER">
                    {nativeTitle}
                  </AppText>
                </View>
                <RadioMarkIcon width={32} height={32} selected={isSelected} />
              </Touchable>
            );
          })}
        </View>
      </ScrollView>
      <View style={styles.bar}>
        <Button label={isFirstRun ? 'CONTINUE / आगे बढ़ें' : text('CHANGE_BTN')} onPress={submit} />
        {isFirstRun && (
          <View style={styles.agreement}>
            <AppText size="SM">By continuing you agree to our </AppText>
            <Touchable role="link" onPress={() => navigator.navigate('PrivacyPolicy')}>
              <AppText size="SM" color="BLUE">
                Privacy Policy
              </AppText>
            </Touchable>
            <AppText size="SM"> and </AppText>
            <Touchable role="link" onPress={() => navigator.navigate('TermsConditions')}>
              <AppText size="SM" color="BLUE">
                T&C
              </AppText>
            </Touchable>
          </View>
        )}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: SPACERS[4] },
  greeting: { paddingVertical: SPACERS[4] },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[4], paddingVertical: SPACERS[3] },
  ruled: { borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  words: { flex: 1 },
  bar: { gap: SPACERS[2], padding: SPACERS[4], borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  agreement: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
