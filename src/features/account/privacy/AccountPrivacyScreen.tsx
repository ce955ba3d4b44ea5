import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Config } from '@/core/config';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { AppHeader } from '@/ui/AppHeader';
import { AppWebPage } from '@/ui/AppWebPage';
import { Button } from '@/ui/Button';
import { FootBar } from '@/ui/FootBar';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { DeletionSheet } from './DeletionSheet';

/** The privacy policy, and the only place where the account can be deleted. */
export function AccountPrivacyScreen() {
  const navigator = useNavigator();
  const text = useText();
  const [isSheetShown, setIsSheetShown] = useState(false);

  return (
    <View style={styles.screen}>
      <AppHeader
        screen="Privacy Policy"
        pageTitle={text('PRIVACY_POLICY')}
        onPageBack={() => backHandler(navigator)}
      />
      <AppWebPage url={`${Config.CONSUMER_WEB_URL}privacy-policy`} title={text('PRIVACY_POLICY')} />
      <FootBar>
        <Button color="BLUE" label={text('DELETE_ACCOUNT')} onPress={() => setIsSheetShown(true)} />
      </FootBar>
      <DeletionSheet show={isSheetShown} onClose={() => setIsSheetShown(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
});
