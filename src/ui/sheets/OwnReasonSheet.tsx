/*
 * Shows a bottom sheet with a text field and a submit button for a reason in the user's own words.
 * The parent owns the text, the visibility and the submission; each keystroke goes up through
 * `onChange` and comes back as `reason`. Nothing here closes the sheet after a submit, so the
 * parent has to do it by changing `show`.
 */
import { StyleSheet } from 'react-native';
import { AppModal, AppModalType } from '../AppModal';
import { Button } from '../Button';
import { FootBar } from '../FootBar';
import { Input } from '../form/FormField';
import { SPACERS } from '../theme';
import { useText } from '../useText';

/**
 * In characters. With 9 the button is disabled, with 10 it can be pressed.
 */
const SHORTEST_REASON = 10;
/**
 * The field takes no further typing at this length, so no message about it is needed.
 */
const LONGEST_REASON = 60;

interface Props {
  show: boolean;
  reason: string;
  submitLabel: string;
  submitColor?: 'BLUE' | 'RED';
  /**
   * Locks the field and shows the button as busy, so that the text can't change while it is being
   * sent.
   */
  isSubmitting: boolean;
  onChange: (reason: string) => void;
  onClose: () => void;
  onSubmit: () => void;
}

/** A sheet to type a reason that isn't in the list. */
export function OwnReasonSheet({
  show,
  reason,
  submitLabel,
  submitColor = 'BLUE',
  isSubmitting,
  onChange,
  onClose,
  onSubmit,
}: Props) {
  const text = useText();
  const body = (
    <>
      <Input
        aria-label={text('WHATS_THE_REASON')}
        placeholder={text('WRITE_YOUR_REASON_HERE')}
        multiline
        numberOfLines={5}
        textAlignVertical="top"
        maxLength={LONGEST_REASON}
        editable={!isSubmitting}
        value={reason}
        style={styles.field}
        onChangeText={onChange}
      />
      <FootBar>
        <Button
          color={submitColor}
          textStyles={{ weight: 'BLACK' }}
          label={submitLabel}
          disabled={reason.length < SHORTEST_REASON}
          isBusy={isSubmitting}
          onPress={onSubmit}
        />
      </FootBar>
    </>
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

/**
 * The minimum height keeps the field tall while it is still empty.
 */
const styles = StyleSheet.create({ field: { minHeight: 120, margin: SPACERS[4] } });
