import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { ActionButton } from '../components/ActionButton';

interface Props {
  onClose: () => void;
  onConfirm: () => void;
}

/** Reminds the retailer to pack the free sample. */
export function FreeSampleSheet({ onClose, onConfirm }: Props) {
  const text = useText();
  return (
    <AppModal
      type={AppModalType.BOTTOM_SHEET}
      animationType="fade"
      closeButton
      onClose={onClose}
      heading={
        <AppText size="MD" weight="BLACK" role="heading" aria-level={2}>
          {text('ORDER_INCLUDES_FREE_SAMPLE')}
        </AppText>
      }
      body={
        <View style={styles.body}>
          <AppText size="MD" color="BLACK_LIGHTER" align="center">
            {text('ORDER_INCLUDES_FREE_SAMPLE_DESC')}
          </AppText>
          <ActionButton label={text('CONFIRM_FREE_SAMPLE_ORDER')} onPress={onConfirm} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ body: { padding: SPACERS[4], gap: SPACERS[4] } });
