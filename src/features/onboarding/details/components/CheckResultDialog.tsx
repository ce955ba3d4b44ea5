import type { KycReason } from '@/core/api/types/account';
import { AppText } from '@/ui/AppText';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { useText } from '@/ui/useText';

interface Props {
  reasons: KycReason[];
  onFixKycIssues: () => void;
  /** Without it the retailer can only fix the form. */
  onContinue?: () => void;
}

const stay = () => undefined;

/**
 * Lists where the form and a document differ. Mount it only while there are reasons to show: a hidden dialog
 * would still be fading out, and take the focus back while the form scrolls to the error.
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
