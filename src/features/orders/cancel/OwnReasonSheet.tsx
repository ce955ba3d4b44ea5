import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppTextInput } from '@/ui/AppTextInput';
import { Button } from '@/ui/Button';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

const LEAST_LENGTH = 10;
const MOST_LENGTH = 60;

interface Props {
  show: boolean;
  reason: string;
  isSubmitting: boolean;
  onChange: (reason: string) => void;
  onClose: () => void;
  onSubmit: () => void;
}

/** The retailer says in words why the order is rejected. */
export function OwnReasonSheet({ show, reason, isSubmitting, onChange, onClose, onSubmit }: Props) {
  const text = useText();
  const body = (
    <View style={styles.body}>
      <AppTextInput
        aria-label={text('WHATS_THE_REASON')}
        placeholder={text('WRITE_YOUR_REASON_HERE')}
        multiline
        numberOfLines={5}
        textAlignVertical="top"
        maxLength={MOST_LENGTH}
        value={reason}
        onChangeText={onChange}
        style={styles.field}
      />
      <Button
        color="BLUE"
        textStyles={{ weight: 'BLACK' }}
        label={text('REJECT_ORDER').toUpperCase()}
        disabled={reason.length < LEAST_LENGTH}
        isBusy={isSubmitting}
        onPress={onSubmit}
      />
    </View>
  );
  return (
    <AppModal
      show={show}
      type={AppModalType.BOTTOM_SHEET}
      heading={text('WHATS_THE_REASON')}
      closeButton
      onClose={onClose}
      body={body}
    />
  );
}

const styles = StyleSheet.create({
  body: { padding: SPACERS[4], gap: SPACERS[4] },
  field: { minHeight: 120 },
});
