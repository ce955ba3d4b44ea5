import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { logScreenLoad } from '@/core/services/engagementTracking';
import { screenNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { accountOf, hasBank, hasUpi } from '@/features/onboarding';
import { AppHeader } from '@/ui/AppHeader';
import { SupportButton } from '@/ui/support/SupportButton';
import { TabLabel, TopTabs } from '@/ui/tabs/TopTabs';
import { useText } from '@/ui/useText';
import { useSettlementStyles } from '../summary/useSettlementStyles';
import { NoPaymentModeDialog } from './NoPaymentModeDialog';
import { PendingSettlementsTab } from './PendingSettlementsTab';
import { SettledSettlementsTab } from './SettledSettlementsTab';

const TABS = [
  { key: 'pending', title: 'PENDING', Page: PendingSettlementsTab },
  { key: 'settled', title: 'SETTLED', Page: SettledSettlementsTab },
] as const;

export function SettlementsScreen() {
  const navigator = useNavigator();
  const text = useText();
  const looks = useSettlementStyles();
  const account = accountOf(useMain((main) => main.profile));
  const [tab, setTab] = useState<(typeof TABS)[number]>(TABS[0]);
  // Only an empty `vpaDetails` says that there is no UPI id; an absent one says nothing.
  const [asksForMode, setAsksForMode] = useState(
    !hasBank(account) && !!account.vpaDetails && !hasUpi(account),
  );

  useEffect(() => {
    logScreenLoad({ Page: screenNames.SETTLEMENTS });
  }, []);

  return (
    <View style={looks.page}>
      <AppHeader
        screen={screenNames.SETTLEMENTS}
        pageTitle={text('PAYMENT_AND_SETTLEMENT')}
        onPageBack={() => backHandler(navigator, 'Account')}
      />
      <TopTabs
        tabs={TABS}
        selected={tab}
        onSelect={setTab}
        renderLabel={({ title }, isSelected) => (
          <TabLabel title={text(title)} isSelected={isSelected} isAlwaysBold />
        )}
      >
        {({ Page }) => <Page />}
      </TopTabs>
      <SupportButton screen={screenNames.SETTLEMENTS} />
      {asksForMode && <NoPaymentModeDialog onClose={() => setAsksForMode(false)} />}
    </View>
  );
}
