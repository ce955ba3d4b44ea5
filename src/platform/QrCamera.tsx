import { Camera, CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

export interface QrCameraProps {
  /** Called repeatedly while a code is in view. */
  onRead: (read: { data: string }) => void;
  onUnavailable: (reason: 'no permission' | 'failed') => void;
}

/** Shows the back camera over its parent and reads QR codes. Asks for the camera permission itself. */
export function QrCamera({ onRead, onUnavailable }: QrCameraProps) {
  const [isAllowed, setIsAllowed] = useState(false);
  const giveUp = useEffectEvent(onUnavailable);

  useEffect(() => {
    let isShown = true;
    Camera.requestCameraPermissionsAsync().then(
      ({ granted }) => isShown && (granted ? setIsAllowed(true) : giveUp('no permission')),
      () => isShown && giveUp('failed'),
    );
    return () => {
      isShown = false;
    };
  }, []);

  if (!isAllowed) return null;
  return (
    <CameraView
      testID="camera"
      facing="back"
      flash="auto"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      style={StyleSheet.absoluteFill}
      onBarcodeScanned={({ data }) => onRead({ data })}
      onMountError={() => onUnavailable('failed')}
    />
  );
}
