import type { KycReason } from '@/core/api/types/account';
import { AppText } from '@/ui/AppText';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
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
  const lines = reasons.map(({ reason }, index) => `${index + 1}.\u00a0${reason}`);
  const fix = { label: text('FIX_ISSUES'), onPress: onFixKycIssues };
  return (
    <NoticeDialog
      isObjection
      heading={(lines.length === 1 && lines[0]) || text('ISSUES_WE_HAVE_DETECTED')}
      buttons={onContinue ? [fix, { label: text('CONTINUE'), color: 'BLUE', onPress: onContinue }] : [fix]}
      backdropTappable={false}
      onClose={stay}
    >
      {lines.length !== 1 && (
        <>
          {lines.map((line) => (
            <AppText key={line} weight="BOLD">
              {line}
            </AppText>
          ))}
          <AppText>{text('PLEASE_ENTER_CORRECT_DETAILS_AS_PER_DOCUMENT_STR')}</AppText>
        </>
      )}
    </NoticeDialog>
  );
}
