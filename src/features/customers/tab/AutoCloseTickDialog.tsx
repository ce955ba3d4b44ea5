import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { CheckCircleIcon } from '@/ui/drawings/CheckCircleIcon';
import { COLORS, SPACERS } from '@/ui/theme';
import { CloseButton } from '../common/CloseButton';

const SHOWN_MS = 1000;

interface Props {
  message: string;
  onHide: () => void;
  /** Follows `onHide` when the X is pressed. */
  handleLoadProcessing: () => void;
}

/** Good news that closes by itself. */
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

  const body = (
    <>
      <CloseButton onPress={close} />
      <View style={styles.line}>
        <CheckCircleIcon width={43} height={43} fill={COLORS.GREEN_DARK} />
        <AppText weight="BLACK" style={styles.message}>
          {message}
        </AppText>
      </View>
    </>
  );
  return (
    <AppModal type={AppModalType.DIALOG} animationType="fade" label={message} body={body} onClose={onHide} />
  );
}

const styles = StyleSheet.create({
  line: {
    width: 256,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[4],
    paddingBottom: SPACERS[10],
  },
  message: { width: '60%' },
});
