import { useEffect } from 'react';
import { Kirovo } from '@/core/constants/Kirovo';
import { openUrl } from '@/core/helpers/openUrl';
import { useOnReturn } from '@/core/hooks/focus';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { logScreenLoad } from '@/core/services/engagementTracking';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackScreenLoad } from '@/core/services/trackTap';
import { CallIcon } from '@/ui/drawings/CallIcon';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { Spinner } from '@/ui/Spinner';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { BonusOrderOopsPopup } from '../bonus/BonusOrderOopsPopup';
import { trackOrderTap } from '../orderTracking';
import { instructionsView } from './instructionsView';
import { OrderContent } from './OrderContent';
import { useOrderDetails } from './useOrderDetails';
import { useOrderDetailsStyles } from './useOrderDetailsStyles';
import { useOrderWarnings } from './useOrderWarnings';

const screen = screenNames.ORDER_DETAILS;

/** A customer's order. A link without a valid order id opens the list of orders instead. */
export function OrderDetailsScreen() {
  const navigator = useNavigator();
  const params = useRouteParams<'OrderDetails' | 'LegacyOrderDetails'>();
  const orderId = Number(params.orderId) || Number(params['deep-url']) || null;

  useEffect(() => {
    if (!orderId) backHandler(navigator, 'OrderList');
  }, [orderId, navigator]);

  // The key resets the page when a link opens another order while this one is shown.
  return orderId && <OrderDetails key={orderId} orderId={orderId} />;
}

function OrderDetails({ orderId }: { orderId: number }) {
  const navigator = useNavigator();
  const text = useText();
  const looks = useOrderDetailsStyles();
  const page = useOrderDetails(orderId);
  const warnings = useOrderWarnings();
  const { order } = page;

  useOnReturn(() => trackScreenLoad(screen));
  // Reports the visit even if the order fails to load.
  useEffect(() => logScreenLoad(instructionsView()), []);

  function callSupportPress() {
    void openUrl(`tel:${Kirovo.rxSupportNumber}`);
    if (order) trackOrderTap(buttonNames.CALL_CUSTOMER, order);
  }

  return (
    <Page
      screen={screen}
      pageTitle={text('ORDER_DETAILS')}
      fallback="OrderList"
      ground="GREY_LIGHTER"
      headerActionElement={
        <Touchable aria-label={text('CALL_US')} onPress={callSupportPress}>
          <CallIcon color={COLORS.WHITE} />
        </Touchable>
      }
    >
      {page.loading === 'failed' && <ErrorRetry showImage handleRetry={page.retry} />}
      {page.loading === 'taken' && (
        <BonusOrderOopsPopup onCloseErrorPopup={() => backHandler(navigator, 'OrderList')} />
      )}
      {page.loading === 'loading' && <Spinner style={looks.padding4} />}
      {(page.loading === 'ready' || page.loading === 'refreshing') && order && page.draft && (
        <OrderContent page={page} order={order} draft={page.draft} warnings={warnings} />
      )}
    </Page>
  );
}
