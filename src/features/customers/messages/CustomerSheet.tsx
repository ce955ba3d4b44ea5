import { View } from 'react-native';
import type { DashboardCustomer } from '@/core/api/types/customers';
import { AppModal, type AppModalProps, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';

interface Props extends Pick<AppModalProps, 'body' | 'scrollsBody'> {
  title: string;
  customer: DashboardCustomer;
  /** The sheet can't be closed while a request is running. */
  isSending: boolean;
  onHide: () => void;
}

/** The frame that the note and message sheets share. */
export function CustomerSheet({ title, customer, isSending, onHide, ...content }: Props) {
  return (
    <AppModal
      {...content}
      type={AppModalType.BOTTOM_SHEET}
      label={title}
      heading={
        <View>
          <AppText role="heading" aria-level={2} size="LG" weight="BLACK">
            {title}
          </AppText>
          <AppText size="MD" color="BLACK_LIGHTER">
            {[customer.name?.trim(), customer.phoneNumber].filter(Boolean).join(' · ')}
          </AppText>
        </View>
      }
      isBorderUnderHeading={false}
      closeButton
      onClose={() => isSending || onHide()}
    />
  );
}
