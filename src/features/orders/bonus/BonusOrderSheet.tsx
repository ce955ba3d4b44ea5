import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Order } from '@/core/api/types/orders';
import { useMain } from '@/core/state/hooks';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Spinner } from '@/ui/Spinner';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { OrderCancelDialogs } from '../cancel/OrderCancelDialogs';
import { useOrderDetailsStyles } from '../details/useOrderDetailsStyles';
import { BonusOrderContent } from './BonusOrderContent';
import { BonusOrderOopsPopup } from './BonusOrderOopsPopup';
import { BonusOrderWaitingPopup } from './BonusOrderWaitingPopup';
import { TotalEarningBreakupDialog } from './TotalEarningBreakupDialog';
import { useBonusOrder } from './useBonusOrder';
import { useBonusOrderIntro } from './useBonusOrderIntro';

interface Props {
  orderId: number;
  /** Reloads the list that the order was opened from. */
  refreshList: () => void;
  onClose: () => void;
}

/** A sheet with a bonus order, which the retailer can grab or decline. */
export function BonusOrderSheet(props: Props) {
  const text = useText();
  const looks = useOrderDetailsStyles();
  const { offer, running, retry, grab, decline, leave } = useBonusOrder(props);
  const intro = useBonusOrderIntro();
  const storeId = useMain((main) => main.profile?.code);
  const [dialog, setDialog] = useState<'decline' | 'earning' | null>(null);
  const closeDialog = () => setDialog(null);

  function content(order: Order) {
    if (intro.isDue) return <BonusOrderWaitingPopup onClose={intro.finish} />;
    return <BonusOrderContent order={order} onEarningInfo={() => setDialog('earning')} />;
  }

  const isOrderShown = offer.kind === 'ready' && !intro.isDue;
  return (
    <>
      <AppModal
        type={AppModalType.BOTTOM_SHEET}
        animationType="fade"
        backdropTappable={false}
        heading={text('BONUS_ORDER_STR')}
        closeButton
        onClose={props.onClose}
        scrollsBody={false}
        body={
          <View style={styles.sheet}>
            <ScrollView style={styles.content}>
              {offer.kind === 'loading' && <Spinner size={36} style={styles.loading} />}
              {offer.kind === 'failed' && <ErrorRetry handleRetry={retry} />}
              {offer.kind === 'taken' && <BonusOrderOopsPopup onCloseErrorPopup={leave} />}
              {offer.kind === 'ready' && content(offer.order)}
            </ScrollView>
            {isOrderShown && (
              <View style={styles.buttons}>
                <Touchable
                  disabled={running !== null}
                  style={[looks.btnWhatsAppGreen, styles.button, running && styles.disabled]}
                  onPress={() => setDialog('decline')}
                >
                  <AppText weight="BOLD" color="GREEN_DARK_1" align="center">
                    {text('DECLINE_STR')}
                  </AppText>
                </Touchable>
                <Button
                  label={text('GRAB_ORDER_STR')}
                  disabled={running !== null}
                  isBusy={running === 'submitting'}
                  style={styles.button}
                  onPress={grab}
                />
              </View>
            )}
          </View>
        }
      />
      {offer.kind === 'ready' && (
        <>
          <OrderCancelDialogs
            orderDetails={offer.order}
            storeId={storeId}
            primaryOrderCancelDialog={dialog === 'decline'}
            togglePrimaryOrderCancelDialog={closeDialog}
            isOrderCancelling={running === 'cancelling'}
            cancelOrderReason={decline}
          />
          <TotalEarningBreakupDialog
            orderDetails={offer.order}
            showTotalEarningBreakup={dialog === 'earning'}
            togglePopup={closeDialog}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  content: { flexGrow: 0, flexShrink: 1 },
  loading: { padding: SPACERS[10] },
  buttons: {
    flexDirection: 'row',
    gap: SPACERS[3],
    padding: SPACERS[4],
    borderTopWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },
  button: { flex: 1 },
  disabled: { opacity: 0.5 },
});
