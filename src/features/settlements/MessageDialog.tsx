import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { ClosableDialog, type ClosableDialogProps } from '@/ui/sheets/ClosableDialog';
import { Touchable } from '@/ui/Touchable';

interface Props extends Omit<ClosableDialogProps, 'label' | 'children'> {
  /** Shown below the message. */
  children?: ReactNode;
  picture?: { drawing: ReactNode; discColor: string };
  heading?: string;
  message: string;
  okLabel: string;
}

/** A dialog with one centred message. `onClose` is called whichever way it is closed. */
export function MessageDialog({ picture, heading, message, okLabel, children, ...frame }: Props) {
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
      {children}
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
  disc: { ...centred, alignSelf: 'center', width: 72, height: 72, borderRadius: 36 },
  ok: { ...centred, minHeight: 44, borderRadius: 8 },
});
