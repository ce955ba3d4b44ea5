import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '../AppModal';
import { Button } from '../Button';
import { COLORS, SPACERS } from '../theme';
import { useText } from '../useText';

interface Props {
  show?: boolean;
  onHide: () => void;
  /** Called with false for the camera and true for the gallery. The caller picks the picture. */
  callbackFunc: (fromGallery: boolean) => void;
  pickVideo?: boolean;
  /** Renders only the buttons, for callers with a modal of their own. */
  withoutModalAccess?: boolean;
}

/** Asks whether to use the camera or the gallery. */
export function MediaSourceSheet({
  show = false,
  onHide,
  callbackFunc,
  pickVideo = false,
  withoutModalAccess = false,
}: Props) {
  const text = useText();

  function choose(fromGallery: boolean) {
    onHide();
    callbackFunc(fromGallery);
  }

  const buttons = (
    <View style={styles.panel}>
      <SourceButton label={text(pickVideo ? 'TAKE_VIDEO' : 'TAKE_PHOTO')} onPress={() => choose(false)} />
      <SourceButton label={text('CHOOSE_FROM_LIBRARY_STR')} onPress={() => choose(true)} />
    </View>
  );
  if (withoutModalAccess) return buttons;
  return (
    <AppModal
      show={show}
      onClose={onHide}
      type={AppModalType.BOTTOM_SHEET}
      animationType="fade"
      closeButton
      heading={text(pickVideo ? 'UPLOAD_SHOP_VIDEO' : 'SELECT_A_PHOTO')}
      body={buttons}
    />
  );
}

function SourceButton({ label, onPress }: { label: string; onPress: () => void }) {
  return <Button label={label} textStyles={{ size: 'XREG' }} style={styles.button} onPress={onPress} />;
}

const styles = StyleSheet.create({
  panel: { gap: SPACERS[4], padding: SPACERS[4], backgroundColor: COLORS.GREEN_LIGHT },
  button: { borderRadius: 16 },
});
