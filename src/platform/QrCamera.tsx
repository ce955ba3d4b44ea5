import { Camera, CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

export interface QrCameraProps {
  /** Hears of a code again and again, for as long as it is in sight. */
  onRead: (read: { data: string }) => void;
  onUnavailable: (reason: 'no permission' | 'failed') => void;
}

/** The back camera's picture over its parent, looking for QR codes. It asks for the permission itself. */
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
