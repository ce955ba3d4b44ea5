import { useState } from 'react';
import { Config } from '@/core/config';
import { AppWebPage } from '@/ui/AppWebPage';
import { Button } from '@/ui/Button';
import { FootBar } from '@/ui/FootBar';
import { Page } from '@/ui/Page';
import { useText } from '@/ui/useText';
import { DeletionSheet } from './DeletionSheet';

/** The privacy policy, with the button that deletes the account. */
export function AccountPrivacyScreen() {
  const text = useText();
  const [isSheetShown, setIsSheetShown] = useState(false);

  return (
    <Page screen="Privacy Policy" pageTitle={text('PRIVACY_POLICY')}>
      <AppWebPage url={`${Config.CONSUMER_WEB_URL}privacy-policy`} title={text('PRIVACY_POLICY')} />
      <FootBar>
        <Button color="BLUE" label={text('DELETE_ACCOUNT')} onPress={() => setIsSheetShown(true)} />
      </FootBar>
      <DeletionSheet show={isSheetShown} onClose={() => setIsSheetShown(false)} />
    </Page>
  );
}
