import { useMain } from '@/core/state/hooks';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Spinner } from '@/ui/Spinner';
import { RadioListSheet } from '@/ui/sheets/RadioListSheet';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import type { Reasons } from './useCancellationReasons';

const OWN_REASON = 'OTHER';

interface Props {
  show: boolean;
  reasons: Reasons;
  onRetry: () => void;
  /** The chosen reason, or an empty text. */
  reason: string;
  isSubmitting: boolean;
  onChoose: (reason: string) => void;
  onWriteOwn: () => void;
  onClose: () => void;
  onSubmit: () => void;
}

/** Asks the retailer for the reason of a rejection. */
export function CancellationReasonSheet({
  show,
  reasons,
  onRetry,
  reason,
  isSubmitting,
  onChoose,
  onWriteOwn,
  onClose,
  onSubmit,
}: Props) {
  const text = useText();
  const language = useMain((main) => main.language);
  const sheet = {
    show,
    type: AppModalType.BOTTOM_SHEET,
    heading: text('CANCEL_ORDER_REASON_STR'),
    closeButton: true,
    onClose,
  };

  if (reasons.kind !== 'ready') {
    const body =
      reasons.kind === 'failed' ? (
        <ErrorRetry handleRetry={onRetry} />
      ) : (
        <Spinner size={36} style={{ padding: SPACERS[6] }} />
      );
    return <AppModal {...sheet} animationType="fade" body={body} />;
  }
  return (
    <RadioListSheet
      {...sheet}
      idField="id"
      data={reasons.data.map(({ displayText, ...entry }) => ({
        ...entry,
        displayText: displayText?.[language] || displayText?.en || '',
        onClick: entry.value === OWN_REASON ? onWriteOwn : undefined,
      }))}
      selectedItem={reason}
      onSelectItem={({ value }) => onChoose(value)}
      submitMeta={{
        displayText: text('REJECT_ORDER'),
        isSubmitting,
        onSubmit,
      }}
    />
  );
}
