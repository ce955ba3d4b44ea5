import { AppModal, type AppModalProps, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';

interface Props extends Pick<AppModalProps, 'body' | 'scrollsBody'> {
  title: string;
  /** The sheet can't be closed while a request is running. */
  isSending: boolean;
  onHide: () => void;
}

/** The frame that the note and message sheets share. */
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
