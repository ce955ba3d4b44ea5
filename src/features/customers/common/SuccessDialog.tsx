import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { ClosableDialog } from '@/ui/sheets/ClosableDialog';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';

interface Props {
  mark: ReactNode;
  message: string;
  okLabel: string;
  backdropTappable?: boolean;
  /** Called whichever way the dialog is closed. */
  onClose: () => void;
}

/** Confirms that a message to customers was sent or scheduled. */
export function SuccessDialog({ mark, message, okLabel, backdropTappable, onClose }: Props) {
  return (
    <ClosableDialog label={message} backdropTappable={backdropTappable} onClose={onClose}>
      <View style={styles.mark}>{mark}</View>
      <AppText size="LG" weight="BLACK" align="center">
        {message}
      </AppText>
      <Touchable style={styles.ok} onPress={onClose}>
        <AppText weight="BOLD" color="BLUE" align="center">
          {okLabel}
        </AppText>
      </Touchable>
    </ClosableDialog>
  );
}

const styles = StyleSheet.create({
  mark: { alignSelf: 'center' },
  ok: { padding: SPACERS[3], borderRadius: 8 },
});
