import { AppModal, type AppModalProps, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';

interface Props extends Pick<AppModalProps, 'body' | 'scrollsBody'> {
  title: string;
  /** Nothing closes the sheet meanwhile. */
  isSending: boolean;
  onHide: () => void;
}

/** The frame of the sheets about one customer. */
export function CustomerSheet({ title, isSending, onHide, ...content }: Props) {
  return (
    <AppModal
      {...content}
      type={AppModalType.BOTTOM_SHEET}
      label={title}
      heading={
        <AppText role="heading" aria-level={2} size="LG" weight="BLACK">
          {title}
        </AppText>
      }
      isBorderUnderHeading={false}
      closeButton
      onClose={() => isSending || onHide()}
    />
  );
}
