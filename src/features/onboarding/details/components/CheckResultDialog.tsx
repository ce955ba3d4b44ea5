import { StyleSheet, View } from 'react-native';
import type { KycReason } from '@/core/api/types/account';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  reasons: KycReason[];
  onFixKycIssues: () => void;
  /** Goes on all the same, where that is possible. */
  onContinue?: () => void;
}

const stay = () => undefined;

/**
 * Where the form and a document don't agree. It is drawn only while there is something to tell: a hidden dialog
 * would still be fading out, and hand the focus back, while the form already scrolls to what is wrong.
 */
export function CheckResultDialog({ reasons, onFixKycIssues, onContinue }: Props) {
  const text = useText();
  const isList = reasons.length > 1;
  const body = (
    <View style={styles.body}>
      {isList && <AppText>{text('ISSUES_WE_HAVE_DETECTED')}</AppText>}
      {reasons.map(({ id, reason }, index) => (
        <AppText key={`${id} ${reason}`} weight="BOLD">{`${index + 1}.\u00a0${reason}`}</AppText>
      ))}
      {isList && <AppText>{text('PLEASE_ENTER_CORRECT_DETAILS_AS_PER_DOCUMENT_STR')}</AppText>}
      <View style={styles.buttons}>
        <Touchable style={styles.button} onPress={onFixKycIssues}>
          <AppText weight="BOLD">{text('FIX_ISSUES')}</AppText>
        </Touchable>
        {onContinue && (
          <Touchable style={styles.button} onPress={onContinue}>
            <AppText weight="BOLD" color="BLUE">
              {text('CONTINUE')}
            </AppText>
          </Touchable>
        )}
      </View>
    </View>
  );
  return (
    <AppModal
      onClose={stay}
      type={AppModalType.DIALOG}
      animationType="fade"
      backdropTappable={false}
      style={{ modalContainer: styles.box }}
      body={body}
    />
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: COLORS.RED_LIGHTER },
  body: { gap: SPACERS[2], padding: SPACERS[4] },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: SPACERS[4] },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: SPACERS[2] },
});
