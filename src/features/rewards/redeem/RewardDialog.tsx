import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/Button';
import { ClosableDialog } from '@/ui/sheets/ClosableDialog';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  label: string;
  hasCloseMark?: boolean;
  hasOkay?: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** The dialog of a reward card: a centred message and the button OKAY. */
export function RewardDialog({ label, hasCloseMark = true, hasOkay = true, onClose, children }: Props) {
  const text = useText();
  return (
    <ClosableDialog label={label} closeSize={hasCloseMark ? undefined : 0} onClose={onClose}>
      <View style={styles.message}>{children}</View>
      {hasOkay && <Button color="BLUE" label={text('OKAY').toUpperCase()} onPress={onClose} />}
    </ClosableDialog>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: SPACERS[2], paddingVertical: SPACERS[2] },
});
