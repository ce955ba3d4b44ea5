import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { VpaDetails } from '@/core/api/types/settlements';
import { useRouteParams } from '@/core/navigation/routes';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { UpiQrIcon } from '@/ui/drawings/UpiQrIcon';
import { TextField } from '@/ui/form/FormField';
import { ReadOnlyField } from '@/ui/form/ReadOnlyField';
import { Page } from '@/ui/Page';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { DottedRule } from '../drawings/DottedRule';
import { UnlinkButton } from '../UnlinkButton';
import { QrScannerModal } from './QrScannerModal';
import { UpiAddedDialog } from './UpiAddedDialog';
import { useLinkUpi } from './useLinkUpi';
import { useUnlinkUpi } from './useUnlinkUpi';

export function UpiDetailsScreen() {
  const text = useText();
  const { vpaDetails } = useRouteParams<'UpiDetails'>();
  return (
    <Page
      isForm
      pageTitle={text('UPI_DETAILS')}
      isSecurePage
      isAccountPage
      isYoutubeHelp
      fallback="BankDetailsAndUpi"
    >
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {vpaDetails ? <LinkedUpi {...vpaDetails} /> : <NewUpi />}
      </ScrollView>
    </Page>
  );
}

function LinkedUpi({ vpa, vpaHolderName }: VpaDetails) {
  const text = useText();
  const { isUnlinking, unlink } = useUnlinkUpi(vpa ?? '');
  return (
    <>
      <ReadOnlyField label={text('CUSTOMER_NAME')} value={vpaHolderName} />
      <ReadOnlyField label={text('UPI_ID')} value={vpa} />
      <UnlinkButton isBusy={isUnlinking} onPress={unlink} />
    </>
  );
}

function NewUpi() {
  const text = useText();
  const { typedId, setTypedId, error, isValidating, linked, validate, takeScanned } = useLinkUpi();
  const [isScanning, setIsScanning] = useState(false);

  function takeScan({ data }: { data: string }) {
    setIsScanning(false);
    takeScanned(data);
  }

  return (
    <>
      <Touchable style={styles.scan} disabled={isValidating} onPress={() => setIsScanning(true)}>
        <UpiQrIcon />
        <AppText weight="BOLD" color="GREEN_DARK_1">
          Scan QR code
        </AppText>
      </Touchable>
      <View style={styles.or}>
        <DottedRule />
        <AppText color="GREY_DARK">{text('OR')}</AppText>
        <DottedRule />
      </View>
      <TextField
        label="Enter Your UPI ID"
        placeholder="Enter UPI Id"
        autoCapitalize="none"
        keyboardType="email-address"
        holds="one word"
        value={typedId}
        error={error}
        onChangeText={setTypedId}
      />
      <Button
        label="VALIDATE"
        disabled={typedId === ''}
        isBusy={isValidating}
        onPress={() => validate(typedId)}
      />
      {isScanning && <QrScannerModal onSuccess={takeScan} onClose={() => setIsScanning(false)} />}
      {linked && <UpiAddedDialog account={linked} />}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACERS[5], padding: SPACERS[4] },
  scan: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[3],
    width: 160,
    height: 160,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.GREY_LIGHT,
  },
  or: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[3] },
});
