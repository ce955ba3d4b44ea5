import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { CloseIcon } from '@/ui/drawings/CloseIcon';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface FrameProps {
  show?: boolean;
  label: string;
  /** Of the cross in the corner; 0 leaves it out. */
  closeSize?: number;
  onClose: () => void;
  children: ReactNode;
}

export function ClosableDialog({ show, label, closeSize = 24, onClose, children }: FrameProps) {
  const text = useText();
  const body = (
    <View style={[styles.box, closeSize > 0 && styles.belowCross]}>
      {children}
      {closeSize > 0 && (
        <Touchable aria-label={text('CLOSE')} style={styles.close} onPress={onClose}>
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
      onClose={onClose}
      body={body}
    />
  );
}

interface Props extends Omit<FrameProps, 'label' | 'children'> {
  picture?: { drawing: ReactNode; discColor: string };
  heading?: string;
  message: string;
  okLabel: string;
}

/** Tells one thing, centred. Every way out of it is `onClose`. */
export function MessageDialog({ picture, heading, message, okLabel, ...frame }: Props) {
  return (
    <ClosableDialog label={heading ?? message} {...frame}>
      {picture && (
        <View style={[styles.disc, { backgroundColor: picture.discColor }]}>{picture.drawing}</View>
      )}
      {!!heading && (
        <AppText weight="BLACK" align="center" role="heading" aria-level={2}>
          {heading}
        </AppText>
      )}
      <AppText size="MD" align="center">
        {message}
      </AppText>
      <Touchable style={styles.ok} onPress={frame.onClose}>
        <AppText weight="BLACK" color="BLUE" align="center">
          {okLabel.toUpperCase()}
        </AppText>
      </Touchable>
    </ClosableDialog>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  box: { minWidth: 256, gap: SPACERS[3], padding: SPACERS[5] },
  belowCross: { paddingTop: SPACERS[12] },
  close: { ...centred, position: 'absolute', top: SPACERS[1], right: SPACERS[1], width: 44, height: 44 },
  disc: { ...centred, alignSelf: 'center', width: 72, height: 72, borderRadius: 36 },
  ok: { ...centred, minHeight: 44, borderRadius: 8 },
});
