import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { CloseButton } from './CloseButton';

interface Props {
  mark: ReactNode;
  message: string;
  okLabel: string;
  /** Hears every way of closing. */
  onClose: () => void;
}

/** Tells that a message is on its way to customers. */
export function SuccessDialog({ mark, message, okLabel, onClose }: Props) {
  const body = (
    <>
      <CloseButton onPress={onClose} />
      <View style={styles.content}>
        {mark}
        <AppText size="LG" weight="BLACK" align="center">
          {message}
        </AppText>
        <Touchable style={styles.ok} onPress={onClose}>
          <AppText weight="BOLD" color="BLUE" align="center">
            {okLabel}
          </AppText>
        </Touchable>
      </View>
    </>
  );
  return (
    <AppModal type={AppModalType.DIALOG} animationType="fade" label={message} body={body} onClose={onClose} />
  );
}

const styles = StyleSheet.create({
  content: { minWidth: 260, alignItems: 'center', gap: SPACERS[4], padding: SPACERS[4], paddingTop: 0 },
  ok: { alignSelf: 'stretch', padding: SPACERS[3], borderRadius: 8 },
});
