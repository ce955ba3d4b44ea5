import { useState } from 'react';
import type { Profile } from '@/core/api/types/account';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useSaveShopStatus } from '@/core/hooks/useSaveShopStatus';
import { logEvent } from '@/core/services/engagementTracking';
import { buttonNames, engagementEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { trackTap } from '@/core/services/trackTap';
import { useText } from '@/ui/useText';
import { type ClosingDuration, offlineUpdate } from './closingOptions';

interface Flow {
  closingShopDialog: 'duration' | 'reason' | 'own reason' | null;
  openingTiming: ClosingDuration | '';
  openingTimingValue: Date;
  closingReason: string;
  /** Shows the time picker instead of the sheet that comes after it. */
  showCustomTimePicker: boolean;
  turnShopOfflineDialog: boolean;
}

const cleared = (): Flow => ({
  closingShopDialog: null,
  openingTiming: '',
  openingTimingValue: new Date(),
  closingReason: '',
  showCustomTimePicker: false,
  turnShopOfflineDialog: false,
});

export type ClosingFlow = ReturnType<typeof useClosingFlow>;

/** The shop's online switch. Going offline first asks for the duration, the reason and a confirmation. */
export function useClosingFlow({ code, displayName }: Profile) {
  const text = useText();
  const tellOnlineFailure = useFailureToast(text('TURN_YOUR_SHOP_ONLINE'));
  const tellOfflineFailure = useFailureToast(text('TURN_SHOP_OFFLINE'));
  const saveStatus = useSaveShopStatus();
  const { running, runAlone } = useOneAtATime<'offline'>();
  const [flow, setFlow] = useState(cleared);
  const shopOfflineSubmitting = running !== null;
  const shop = { storeId: code, storeName: displayName };

  /** Changes the flow, except while the update is running, when its sheet must stay as it is. */
  function change(changes: Partial<Flow>) {
    if (!shopOfflineSubmitting) setFlow((last) => ({ ...last, ...changes }));
  }

  function track(event: string, Page: string, facts: TrackingRecord) {
    const record = { 'Store Id': code, 'Store Name': displayName, ...facts };
    logEvent(event, record);
    weLogEvent({ BUTTON: event, Page, ...record });
  }

  function moveSwitch(isOn: boolean) {
    track(engagementEvents.SHOP_CLOSE_TIME, 'Shop Close Time', {
      'Store Status': isOn,
      'Previous Status': !isOn,
    });
    if (!isOn) return change({ closingShopDialog: 'duration', closingReason: '' });
    weLogEvent({
      BUTTON: buttonNames.TURN_SHOP_ONLINE,
      Page: screenNames.ACCOUNT_PAGE,
      storeStatus: true,
      ...shop,
    });
    void saveStatus({ isDelivering: true }, tellOnlineFailure);
  }

  function chooseDuration(openingTiming: ClosingDuration) {
    track(engagementEvents.SHOP_CLOSE_TIME, 'Account', { 'Closing Option': openingTiming });
    const showCustomTimePicker = openingTiming === 'CUSTOM_DATE';
    change({ ...cleared(), openingTiming, showCustomTimePicker, closingShopDialog: 'reason' });
  }

  function chooseReason(closingReason: string) {
    if (shopOfflineSubmitting) return;
    change({ closingReason });
    track(engagementEvents.SHOP_CLOSE_REASON, 'Shop Close Reason', {
      'Closing Option': flow.openingTiming,
      'Closing Reason': closingReason,
      'Custom Date': flow.openingTiming === 'CUSTOM_DATE' ? flow.openingTimingValue.toISOString() : '',
    });
  }

  function goBack() {
    change(cleared());
    trackTap({ button: buttonNames.GO_BACK, screen: screenNames.MY_SHOP });
  }

  async function turnOffline() {
    const { openingTiming } = flow;
    if (!openingTiming) return;
    change({ turnShopOfflineDialog: false });
    const update = offlineUpdate({ ...flow, openingTiming }, new Date());
    if (!update) return change({ showCustomTimePicker: true });
    if (!(await runAlone('offline', () => saveStatus(update, tellOfflineFailure)))) return;
    trackTap({ button: buttonNames.TURN_SHOP_OFFLINE, screen: screenNames.ACCOUNT_PAGE, ...shop, ...update });
    setFlow(cleared());
  }

  return {
    ...flow,
    shopOfflineSubmitting,
    moveSwitch,
    chooseDuration,
    pickTime: (openingTimingValue: Date) => change({ openingTimingValue, showCustomTimePicker: false }),
    backToDurations: () => change({ ...cleared(), closingShopDialog: 'duration' }),
    chooseReason,
    closeReasons: () => change({ closingShopDialog: null }),
    askOwnReason: () => change({ closingShopDialog: 'own reason', closingReason: '' }),
    typeReason: (closingReason: string) => change({ closingReason }),
    askIfSure: () => change({ turnShopOfflineDialog: true }),
    closeQuestion: () => change({ turnShopOfflineDialog: false }),
    goBack,
    turnOffline,
    clear: () => change(cleared()),
  };
}
