import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { type ColorName, SPACERS } from '@/ui/theme';

interface Props {
  show: boolean;
  title: string;
  color?: ColorName;
  onClose: () => void;
  children: ReactNode;
}

/** A dialog with a title and a close button. */
export function CartDialog({ show, title, color, onClose, children }: Props) {
  return (
    <AppModal
      show={show}
      type={AppModalType.DIALOG}
      animationType="fade"
      closeButton
      isBorderUnderHeading={false}
      label={title}
      heading={
        <AppText role="heading" aria-level={2} size="MD" weight="BLACK" color={color}>
          {title}
        </AppText>
      }
      style={{ modalContainer: styles.box }}
      onClose={onClose}
      body={<View style={styles.body}>{children}</View>}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 320 },
  body: { gap: SPACERS[3], paddingHorizontal: SPACERS[4], paddingBottom: SPACERS[4] },
});
