/*
 * Shows one transfer, taken from the route's parameters and not loaded here, as a list of payment
 * rows under a header with a download button. The settlements and the orders are two lists that
 * are joined by position. A single `dialog` state decides which notice is open: rows ask for the
 * fee's explanation, and the download button asks for the other notice if there is no receipt.
 * Without a transfer the screen draws nothing and hands over to `backHandler`.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { formatNumber } from '@/core/helpers/numbers';
import { openUrl } from '@/core/helpers/openUrl';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { CoachMark } from '@/ui/coachMarks/CoachMark';
import { DownloadIcon } from '@/ui/drawings/DownloadIcon';
import { Page } from '@/ui/Page';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { SupportButton } from '@/ui/support/SupportButton';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { BELOW_LAST_CARD } from '../lists/listParts';
import { useSettlementStyles } from '../summary/useSettlementStyles';
import { ReconciledRow } from './ReconciledRow';

/** The payments of one transfer, which comes whole in the route's parameters. */
export function ReconciledDetailsScreen() {
  const navigator = useNavigator();
  const text = useText();
  const looks = useSettlementStyles();
  const { reconciledDetails: transfer } = useRouteParams<'ReconciledDetails'>();
  // One value for both notices, so they can't be open together. Null closes both.
  const [dialog, setDialog] = useState<'fee' | 'no statement' | null>(null);
  // Covers absent parameters, a null transfer and one without an id. The comparison is with
  // undefined, so an id of 0 still counts as present.
  const isMissing = transfer?.reconciledId === undefined;

  // Navigation is a side effect, so it waits for the effect instead of running during the render.
  // The hook has to stand before the early return, because React needs the same hooks in the same
  // order on each render.
  useEffect(() => {
    if (isMissing) backHandler(navigator, 'Settlements');
  }, [isMissing, navigator]);
  if (isMissing) return null;

  const { reconciledId, orders, settlements, paymentReceiptPdfLink } = transfer;
  const close = () => setDialog(null);

  // An undefined, null or empty link leads to the notice. The tap is tracked in either case, and
  // tracking doesn't wait for the link to open.
  function download() {
    if (paymentReceiptPdfLink) void openUrl(paymentReceiptPdfLink);
    else setDialog('no statement');
    trackTap({
      button: buttonNames.DOWNLOAD_RECONCILED_SETTLEMENT,
      screen: screenNames.RECONCILED_SETTLEMENT_DETAILS,
    });
  }

  function explainFee() {
    setDialog('fee');
    trackTap({ button: buttonNames.RAZORPAY_INFO, screen: screenNames.SETTLEMENTS });
  }

  // `orders[index]` belongs to `settlements[index]`, so sorting or filtering one list alone would
  // put wrong names on payments. With two settlements and one order, the second row gets no order,
  // and the subtitle counts 1, since it counts orders.
  return (
    <Page
      screen={screenNames.SETTLEMENTS}
      pageTitle={`${text('TRANSFER')}  #${reconciledId}`}
      pageSubTitle={`${text('REFERENCE')}  ${formatNumber(orders?.length ?? 0)} ${text('ORDERS')}`}
      fallback="Settlements"
      ground="GREY_LIGHTER"
      headerActionElement={
        <Touchable aria-label={text('DOWNLOAD')} style={looks.iconButton} onPress={download}>
          <DownloadIcon color={COLORS.WHITE} />
        </Touchable>
      }
    >
      <ScrollView style={styles.rows} contentContainerStyle={styles.content}>
        {settlements?.map((payment, index) => (
          <ReconciledRow
            key={payment.orderId}
            payment={payment}
            order={orders?.[index]}
            onExplainFee={explainFee}
          />
        ))}
      </ScrollView>
      <SupportButton screen={screenNames.SETTLEMENTS} />
      <CoachMark screen="ReconciledDetails" />
      <NoticeDialog
        show={dialog === 'fee'}
        heading={text('TRANSACTION_FEE')}
        buttons={[{ label: text('OKAY'), color: 'BLUE', onPress: close }]}
        onClose={close}
      >
        {text('RAZORPAY_INFO')}
      </NoticeDialog>
      <StatementNotGeneratedDialog show={dialog === 'no statement'} onClose={close} />
    </Page>
  );
}

/**
 * OKAY and the dialog's own closing share `onClose`, so the parent's state is reset in the same
 * way by both.
 */
function StatementNotGeneratedDialog({ show, onClose }: { show: boolean; onClose: () => void }) {
  const text = useText();
  return (
    <NoticeDialog
      show={show}
      heading={`${text('ERROR')}!`}
      buttons={[{ label: text('OKAY'), color: 'BLUE', onPress: onClose }]}
      onClose={onClose}
    >
      {text('STATEMENT_NOT_GENERATED_DESC')}
    </NoticeDialog>
  );
}

/**
 * The bottom padding is on the scrolled content, not on the list's frame, so the gap appears only
 * below the last row.
 */
const styles = StyleSheet.create({
  rows: { backgroundColor: COLORS.WHITE },
  content: { paddingBottom: BELOW_LAST_CARD },
});
