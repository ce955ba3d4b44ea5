import { WarningIcon } from '@/ui/drawings/WarningIcon';
import { useText } from '@/ui/useText';
import { PendingReviewIcon, REVIEW_ORANGE } from '../drawings/PendingReviewIcon';
import { MessageDialog } from '../MessageDialog';
import type { Verdict } from './useBankDetails';

const LIGHT_ORANGE = '#FFE9D6';

export function VerificationDialog({ verdict, onClose }: { verdict: Verdict; onClose: () => void }) {
  const text = useText();
  const content = {
    DENIED: {
      picture: {
        drawing: <WarningIcon width={38} height={38} color={REVIEW_ORANGE} />,
        discColor: LIGHT_ORANGE,
      },
      heading: text('BANK_DETAILS_APPROVAL_HEADER1'),
      message: text('BANK_DETAILS_APPROVAL_DESC1'),
    },
    APPROVED: { message: text('BANK_DETAILS_APPROVAL_DESC2'), closeSize: 0 },
    PENDING: {
      picture: { drawing: <PendingReviewIcon />, discColor: LIGHT_ORANGE },
      heading: text('IN_REVIEW'),
      message: text('OUR_TEAM_WILL_REVIEW'),
    },
  }[verdict];
  return <MessageDialog {...content} okLabel={text('OK')} onClose={onClose} />;
}
