import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { Button } from '@/ui/Button';
import { CloseIcon } from '@/ui/drawings/CloseIcon';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  label: string;
  hasCloseMark?: boolean;
  hasOkay?: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** The frame of a reward card's dialogs. */
export function RewardDialog({ label, hasCloseMark = true, hasOkay = true, onClose, children }: Props) {
  const text = useText();
  const body = (
    <View style={[styles.box, hasCloseMark && styles.underMark]}>
      {children}
      {hasOkay && (
        <Button color="BLUE" label={text('OKAY').toUpperCase()} style={styles.okay} onPress={onClose} />
      )}
      {hasCloseMark && (
        <Touchable aria-label={text('CLOSE')} style={styles.close} onPress={onClose}>
          <CloseIcon />
        </Touchable>
      )}
    </View>
  );
  return (
    <AppModal type={AppModalType.DIALOG} animationType="fade" label={label} onClose={onClose} body={body} />
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: SPACERS[2], minWidth: 240, padding: SPACERS[6] },
  underMark: { paddingTop: SPACERS[10] },
  okay: { alignSelf: 'stretch', marginTop: SPACERS[3] },
  close: { position: 'absolute', top: 0, right: 0, padding: SPACERS[2.5] },
});
