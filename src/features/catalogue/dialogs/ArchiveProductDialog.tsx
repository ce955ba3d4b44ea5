import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { useText } from '@/ui/useText';

interface Props {
  show: boolean;
  onClose: () => void;
  onContinue: () => void;
}

/** Asks before a product is archived. The caller has to close the dialog. */
export function ArchiveProductDialog({ show, onClose, onContinue }: Props) {
  const text = useText();
  return (
    <NoticeDialog
      show={show}
      heading={`${text('ARCHIVE_PRODUCT')}?`}
      buttons={[
        { label: text('GO_BACK'), onPress: onClose },
        { label: text('ARCHIVE_PRODUCT'), color: 'BLUE', onPress: onContinue },
      ]}
      onClose={onClose}
    >
      {text('ARCHIVE_PRODUCT_WARNING_DESC')}
    </NoticeDialog>
  );
}
