import { SuccessBadgeIcon } from '@/ui/drawings/SuccessBadgeIcon';
import { SuccessDialog } from '../common/SuccessDialog';

export const SCHEDULED = 'SMS will be sent\nin 10 minutes';

export function SmsScheduledDialog({ onClose }: { onClose: () => void }) {
  const mark = <SuccessBadgeIcon width={96} height={96} />;
  return (
    <SuccessDialog
      mark={mark}
      message={SCHEDULED}
      okLabel="OK"
      // An impatient press on the send button, which the dialog has covered meanwhile, would close it unread.
      backdropTappable={false}
      onClose={onClose}
    />
  );
}
