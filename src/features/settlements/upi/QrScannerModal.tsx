import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { errorToast } from '@/core/helpers/errorToast';
import { QrCamera, type QrCameraProps } from '@/platform/QrCamera';
import { AppModal } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { CloseIcon } from '@/ui/drawings/CloseIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { QrScanFrameIcon } from '../drawings/QrScanFrameIcon';

interface Props {
  /** Called once, with the first code that the camera reads. */
  onSuccess: QrCameraProps['onRead'];
  onClose: () => void;
}

export function QrScannerModal({ onSuccess, onClose }: Props) {
  const text = useText();
  const hasRead = useRef(false);

  function takeFirst(read: { data: string }) {
    if (hasRead.current) return;
    hasRead.current = true;
    onSuccess(read);
  }

  function giveUp(reason: 'no permission' | 'failed') {
    onClose();
    errorToast(reason === 'no permission' ? text('PERMISSION_DENIED') : '');
  }

  const body = (
    <>
      <Touchable aria-label={text('CLOSE')} style={styles.close} onPress={onClose}>
        <CloseIcon width={32} height={32} />
      </Touchable>
      <View style={styles.scanner}>
        <QrCamera onRead={takeFirst} onUnavailable={giveUp} />
        <View style={styles.marker}>
          <QrScanFrameIcon width={180} height={180} style={StyleSheet.absoluteFill} />
          <AppText weight="BOLD" color="WHITE">
            Scan
          </AppText>
          <AppText weight="BOLD" color="WHITE">
            QR code
          </AppText>
        </View>
      </View>
    </>
  );
  return <AppModal label="Scan QR code" animationType="fade" onClose={onClose} body={body} />;
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', padding: SPACERS[3] },
  scanner: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.BLACK },
  marker: { width: 180, height: 180, alignItems: 'center', justifyContent: 'center' },
});
