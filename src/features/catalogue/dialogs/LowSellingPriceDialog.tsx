import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { useText } from '@/ui/useText';

interface Props {
  show: boolean;
  onClose: () => void;
  onContinue: () => void;
}

/** Asks whether a price far below the MRP is intended. The caller has to close the dialog. */
export function LowSellingPriceDialog({ show, onClose, onContinue }: Props) {
  const text = useText();
  return (
    <NoticeDialog
      show={show}
      heading={text('ARE_YOU_SURE')}
      buttons={[
        { label: text('GO_BACK'), onPress: onClose },
        { label: text('CONTINUE'), color: 'BLUE', onPress: onContinue },
      ]}
      onClose={onClose}
    >
      {text('SELLING_PRICE_ENTERED_IS_MUCH_LOWER')}
    </NoticeDialog>
  );
}
