import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '../AppModal';
import { CloseIcon } from '../drawings/CloseIcon';
import { Touchable } from '../Touchable';
import { SPACERS } from '../theme';
import { useText } from '../useText';

export interface ClosableDialogProps {
  show?: boolean;
  label: string;
  /** The size of the close button; 0 leaves it out. */
  closeSize?: number;
  /** Ignores the back button and taps outside, so that only the dialog's own controls close it. */
  isInsistent?: boolean;
  /** False ignores taps outside alone. */
  backdropTappable?: boolean;
  onClose: () => void;
  /** Called instead of `onClose` when the close button is pressed. */
  onPressClose?: () => void;
  children: ReactNode;
}

/** A dialog with a close button in its corner. */
export function ClosableDialog({
  show,
  label,
  closeSize = 24,
  isInsistent = false,
  backdropTappable,
  onClose,
  onPressClose = onClose,
  children,
}: ClosableDialogProps) {
  const text = useText();
  const body = (
    <View style={[styles.box, closeSize > 0 && styles.belowCross]}>
      {children}
      {closeSize > 0 && (
        <Touchable aria-label={text('CLOSE')} style={styles.close} onPress={onPressClose}>
          <CloseIcon width={closeSize} height={closeSize} />
        </Touchable>
      )}
    </View>
  );
  return (
    <AppModal
      show={show}
      type={AppModalType.DIALOG}
      animationType="fade"
      label={label}
      backdropTappable={backdropTappable}
      onClose={isInsistent ? () => undefined : onClose}
      body={body}
    />
  );
}

const styles = StyleSheet.create({
  box: { minWidth: 256, gap: SPACERS[3], padding: SPACERS[5] },
  belowCross: { paddingTop: SPACERS[12] },
  close: {
    position: 'absolute',
    top: SPACERS[1],
    right: SPACERS[1],
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
  },
});
