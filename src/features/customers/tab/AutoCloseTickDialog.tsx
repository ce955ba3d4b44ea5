import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { CheckCircleIcon } from '@/ui/drawings/CheckCircleIcon';
import { ClosableDialog } from '@/ui/sheets/ClosableDialog';
import { COLORS, SPACERS } from '@/ui/theme';

const SHOWN_MS = 1000;

interface Props {
  message: string;
  onHide: () => void;
  /** Called after `onHide` when the retailer presses the X. */
  handleLoadProcessing: () => void;
}

/** A success message that closes by itself after a second. */
export function AutoCloseTickDialog({ message, onHide, handleLoadProcessing }: Props) {
  const hide = useEffectEvent(onHide);
  useEffect(() => {
    const timer = setTimeout(() => hide(), SHOWN_MS);
    return () => clearTimeout(timer);
  }, []);

  function close() {
    onHide();
    handleLoadProcessing();
  }

  return (
    <ClosableDialog label={message} onClose={onHide} onPressClose={close}>
      <View style={styles.line}>
        <CheckCircleIcon width={43} height={43} fill={COLORS.GREEN_DARK} />
        <AppText weight="BLACK" style={styles.message}>
          {message}
        </AppText>
      </View>
    </ClosableDialog>
  );
}

const styles = StyleSheet.create({
  line: {
    width: 216,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[4],
    paddingBottom: SPACERS[6],
  },
  message: { flex: 1 },
});
