import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { RadioMarkIcon } from '@/ui/drawings/RadioMarkIcon';
import { Input } from '@/ui/form/FormField';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { deleteAccount } from './deleteAccount';

/** The reasons are shown and sent in English in every language. */
const deletionReasons = [
  { id: '1', reason: 'Business Permanently closed.' },
  { id: '2', reason: 'Not getting orders.' },
  { id: '3', reason: 'Settlement is not on time.' },
  { id: '4', reason: 'No one to handle online business' },
  { id: 'OTHER', reason: 'Other (Reason not listed)' },
];
const PLACEHOLDER = 'Please Enter Reason';

/** Asks for a reason and deletes the account. The chosen reason is kept when the sheet is closed. */
export function DeletionSheet({ show, onClose }: { show: boolean; onClose: () => void }) {
  const text = useText();
  const tellFailure = useFailureToast(text('DELETE_ACCOUNT'));
  const { running, runAlone } = useOneAtATime<'deleting'>();
  const [chosenId, setChosenId] = useState<string | null>(null);
  const [otherReason, setOtherReason] = useState('');
  const isOther = chosenId === 'OTHER';
  const reason = isOther ? otherReason : (deletionReasons.find(({ id }) => id === chosenId)?.reason ?? '');

  const body = (
    <View style={styles.body}>
      <View role="radiogroup">
        {deletionReasons.map(({ id, reason: words }) => (
          <Touchable
            key={id}
            role="radio"
            aria-checked={id === chosenId}
            style={styles.row}
            onPress={() => setChosenId(id)}
          >
            <AppText style={styles.words}>{words}</AppText>
            <RadioMarkIcon selected={id === chosenId} />
          </Touchable>
        ))}
      </View>
      {isOther && (
        <Input
          autoFocus
          multiline
          numberOfLines={2}
          textAlignVertical="top"
          maxLength={100}
          aria-label={PLACEHOLDER}
          placeholder={PLACEHOLDER}
          value={otherReason}
          style={styles.input}
          onChangeText={setOtherReason}
        />
      )}
      <Button
        color="RED"
        label={text('DELETE_ACCOUNT')}
        disabled={reason === ''}
        isBusy={running !== null}
        onPress={() => runAlone('deleting', () => deleteAccount(reason, tellFailure))}
      />
    </View>
  );
  return (
    <AppModal
      show={show}
      type={AppModalType.BOTTOM_SHEET}
      heading={text('CANCEL_ORDER_REASON_HEADER')}
      closeButton
      onClose={onClose}
      body={body}
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: SPACERS[3], padding: SPACERS[4], paddingTop: SPACERS[1] },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2], minHeight: 48 },
  words: { flex: 1 },
  input: { minHeight: 64 },
});
