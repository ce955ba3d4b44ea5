import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { useText } from '@/ui/useText';

interface Props {
  onClose: () => void;
  onContinue: () => void;
}

/** Before the first change of an order, advises the retailer to call the customer. */
export function ModifyOrderWarning({ onClose, onContinue }: Props) {
  const text = useText();
  return (
    <NoticeDialog
      heading={`${text('MODIFY_ORDER')}?`}
      backdropTappable={false}
      onClose={onClose}
      buttons={[
        { label: text('GO_BACK'), onPress: onClose },
        { label: text('CONTINUE'), color: 'BLUE', onPress: onContinue },
      ]}
    >
      {text('ORDER_MODIFY_DESCRIPTION')}
    </NoticeDialog>
  );
}
