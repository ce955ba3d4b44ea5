import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import * as deliveryApi from '@/core/api/deliveryApi';
import { errorToast } from '@/core/helpers/errorToast';
import { useOnReturn } from '@/core/hooks/focus';
import { useRequest } from '@/core/hooks/useRequest';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackScreenLoad, trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { AppHeader } from '@/ui/AppHeader';
import { AppText } from '@/ui/AppText';
import { NoOrdersIllustration } from '@/ui/drawings/NoOrdersIllustration';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Spinner } from '@/ui/Spinner';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { customerStyles } from '../common/customerStyles';
import { CustomerOrdersByStatus } from './CustomerOrdersByStatus';

const screen = screenNames.SALES_KHATA;

/** The orders that one customer has placed at the shop. */
export function SalesKhataScreen() {
  const navigator = useNavigator();
  const { customer } = useRouteParams<'SalesKhata'>();
  // Asked without a number, the server answers the orders of everybody.
  const hasNumber = /\d/.test(customer?.phoneNumber ?? '');
  const { state, data, hasFailed, isRefreshing, retry, reload, refresh } = useRequest({
    query: hasNumber ? { phoneNumber: customer?.phoneNumber } : null,
    load: (query, signal) => deliveryApi.order('GET', undefined, undefined, query, signal),
    onFailure: () => errorToast(),
  });
  useOnReturn(() => {
    trackScreenLoad(screen);
    reload();
  });

  useEffect(() => {
    if (hasNumber) return;
    errorToast();
    backHandler(navigator, 'CustomerKhata');
  }, [hasNumber, navigator]);

  return (
    <View style={styles.page}>
      <AppHeader
        screen={screen}
        pageTitle={customer?.name?.trim() || 'User'}
        onPageBack={() => backHandler(navigator, 'CustomerKhata')}
      />
      {state.kind === 'loading' && <Spinner style={customerStyles.notice} />}
      {hasFailed && <ErrorRetry handleRetry={retry} />}
      {data && !hasFailed && (
        <CustomerOrdersByStatus
          orders={data.results}
          refreshList={reload}
          refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
          ListEmptyComponent={data.count ? null : <NoOrdersYet />}
        />
      )}
    </View>
  );
}

function NoOrdersYet() {
  const navigator = useNavigator();
  const text = useText();
  const canPromote = useMain(({ profile }) => !!(profile?.setupCompleted || profile?.onHomeDelivery));

  function promote() {
    navigator.navigate('PromoteShop');
    trackTap({ button: buttonNames.SHARE_BUSINESS_CARD, screen });
  }

  return (
    <View style={customerStyles.emptyBlock}>
      <NoOrdersIllustration />
      <AppText align="center">{text('NO_ORDERS_YET')}</AppText>
      {canPromote && (
        <OutlinedButton
          isLarge
          style={customerStyles.stretched}
          color="GREEN_DARK_1"
          label={text('PROMOTE_YOUR_SHOP')}
          onPress={promote}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER } });
