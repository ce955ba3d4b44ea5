import { ScrollView, StyleSheet } from 'react-native';
import type { SettlementAccount } from '@/core/api/types/settlements';
import { errorToast } from '@/core/helpers/errorToast';
import { rupees } from '@/core/helpers/rupees';
import { useOnAppReturn, useOnReturn } from '@/core/hooks/focus';
import { useRequest } from '@/core/hooks/useRequest';
import { useNavigator } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import {
  accountOf,
  hasBank,
  hasUpi,
  SettlementModeTiles,
  useSettlementModeStyles,
} from '@/features/onboarding';
import { AppText } from '@/ui/AppText';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Page } from '@/ui/Page';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Spinner } from '@/ui/Spinner';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useLoadProfile } from '../useLoadProfile';

/** The bank account and the UPI id that the shop is paid to, with links to change them. */
export function BankDetailsAndUpiScreen() {
  const text = useText();
  const looks = useSettlementModeStyles();
  const { state, retry, reload } = useRequest({ load: useLoadProfile(), onFailure: () => errorToast() });
  useOnReturn(retry);
  useOnAppReturn(reload);

  return (
    <Page
      screen={screenNames.BANK_DETAILS_AND_UPI}
      pageTitle={text('BANK_DETAILS_AND_UPI')}
      isSecurePage
      isAccountPage
      isYoutubeHelp
      fallback="Account"
    >
      {state.kind === 'loading' && <Spinner style={looks.flex1} />}
      {state.kind === 'failed' && <ErrorRetry showImage handleRetry={retry} />}
      {state.kind === 'ready' && (
        <ScrollView
          contentContainerStyle={styles.content}
          refreshControl={<PullToRefresh refreshing={false} onRefresh={retry} />}
        >
          <Modes account={accountOf(state.data)} />
        </ScrollView>
      )}
    </Page>
  );
}

function Modes({ account }: { account: SettlementAccount }) {
  const navigator = useNavigator();
  const text = useText();
  const link = (label: string, route: 'Settlements' | 'UpiDetails' | 'BankDetails') => (
    <OutlinedButton isLarge color="GREEN_DARK_1" label={label} onPress={() => navigator.navigate(route)} />
  );

  if (!hasBank(account) && !hasUpi(account)) {
    return (
      <>
        <AppText>Currently no payment mode is active to receive settlement.</AppText>
        {!!account.pendingSettlementAmount && (
          <AppText>
            {'Amount to be settled: \u00a0'}
            <AppText weight="BOLD">{rupees(account.pendingSettlementAmount)}</AppText>
          </AppText>
        )}
        <AppText weight="BOLD">{text('PLEASE_CHOOSE_PAYMENT_MODE')}</AppText>
        <SettlementModeTiles />
      </>
    );
  }
  return (
    <>
      <AppText weight="BOLD">{text('PAYMENT_MODE_TO_RECV')}</AppText>
      <SettlementModeTiles />
      {link(text('VIEW_SETTLEMENT_DETAILS').toUpperCase(), 'Settlements')}
      {hasUpi(account) && link(text('SETUP_NEW_UPI_ID'), 'UpiDetails')}
      {hasBank(account) && link(text('SETUP_NEW_BANK_ACCOUNT'), 'BankDetails')}
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: SPACERS[4], padding: SPACERS[4] } });
