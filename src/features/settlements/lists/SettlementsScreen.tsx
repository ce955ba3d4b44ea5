import { useEffect, useState } from 'react';
import { logScreenLoad } from '@/core/services/engagementTracking';
import { screenNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { accountOf, hasBank, hasUpi } from '@/features/onboarding';
import { Page } from '@/ui/Page';
import { SupportButton } from '@/ui/support/SupportButton';
import { TabLabel, TopTabs } from '@/ui/tabs/TopTabs';
import { useText } from '@/ui/useText';
import { NoPaymentModeDialog } from './NoPaymentModeDialog';
import { PendingSettlementsTab } from './PendingSettlementsTab';
import { SettledSettlementsTab } from './SettledSettlementsTab';

const TABS = [
  { key: 'pending', title: 'PENDING', Content: PendingSettlementsTab },
  { key: 'settled', title: 'SETTLED', Content: SettledSettlementsTab },
] as const;

export function SettlementsScreen() {
  const text = useText();
  const account = accountOf(useMain((main) => main.profile));
  const [tab, setTab] = useState<(typeof TABS)[number]>(TABS[0]);
  // The shop has no UPI id only if `vpaDetails` is empty. A server that leaves the field out hasn't said so.
  const [asksForMode, setAsksForMode] = useState(
    !hasBank(account) && !!account.vpaDetails && !hasUpi(account),
  );

  useEffect(() => {
    logScreenLoad({ Page: screenNames.SETTLEMENTS });
  }, []);

  return (
    <Page
      screen={screenNames.SETTLEMENTS}
      pageTitle={text('PAYMENT_AND_SETTLEMENT')}
      fallback="Account"
      ground="GREY_LIGHTER"
    >
      <TopTabs
        tabs={TABS}
        selected={tab}
        onSelect={setTab}
        renderLabel={({ title }, isSelected) => (
          <TabLabel title={text(title)} isSelected={isSelected} isAlwaysBold />
        )}
      >
        {({ Content }) => <Content />}
      </TopTabs>
      <SupportButton screen={screenNames.SETTLEMENTS} />
      {asksForMode && <NoPaymentModeDialog onClose={() => setAsksForMode(false)} />}
    </Page>
  );
}
