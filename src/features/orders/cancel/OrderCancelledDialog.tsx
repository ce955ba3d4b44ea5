import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { Spinner } from '@/ui/Spinner';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

const NO_BREAK_SPACE = '\u00a0';

interface Props {
  show: boolean;
  /** Progress of marking the missing products as out of stock. */
  marking: 'running' | 'done' | 'failed';
  onClose: () => void;
  onBackToOrders: () => void;
}

/** Confirms the rejection, and says whether the missing products are marked as out of stock. */
export function OrderCancelledDialog({ show, marking, onClose, onBackToOrders }: Props) {
  const text = useText();
  const body = (
    <View style={styles.body}>
      {marking === 'running' && <Spinner size={20} />}
      {marking === 'failed' && <AppText align="center">{text('STOCK_NOT_UPDATED')}</AppText>}
      {marking === 'done' && (
        <AppText align="center">
          {text('OUT_OF_STOCK_PRODUCTS_DESC1') + NO_BREAK_SPACE}
          <AppText color="RED">{text('OUT_OF_STOCK')}</AppText>
          {NO_BREAK_SPACE + text('OUT_OF_STOCK_PRODUCTS_DESC2')}
        </AppText>
      )}
      <Button
        color="BLUE"
        label={text('BACK_TO_ORDERS')}
        textStyles={{ weight: 'BLACK' }}
        onPress={onBackToOrders}
      />
    </View>
  );
  return (
    <AppModal
      show={show}
      type={AppModalType.DIALOG16}
      animationType="fade"
      backdropTappable={false}
      heading={
        <AppText size="XXL" weight="BLACK" align="center" role="heading" aria-level={2}>
          {text('ORDER_CANCELLED_STR')}
        </AppText>
      }
      closeButton
      isBorderUnderHeading={false}
      style={{ modalContainer: styles.box }}
      onClose={onClose}
      body={body}
    />
  );
}

const styles = StyleSheet.create({
  // A fixed width, or the dialog would grow with its text.
  box: { width: '90%' },
  body: { padding: SPACERS[4], paddingTop: 0, gap: SPACERS[4] },
});
