import { useEffect, useEffectEvent, useState } from 'react';
import type { Profile } from '@/core/api/types/account';
import type { AnyDate } from '@/core/helpers/dates';
import { useMain } from '@/core/state/hooks';
import * as appStorage from '@/core/storage/appStorage';
import { homePopup, isBankReminderDue } from './reminders';

/** The reminders of the home, and the functions that close them. */
export function useHomeReminders(profile: Profile, appUpdatePopup: boolean) {
  const orderCountStats = useMain((main) => main.orderCountStats);
  const coachMarks = useMain((main) => main.coachMarks);
  const [welcomeQuotes, setWelcomeQuotes] = useState(false);
  const [bankReminder, setBankReminder] = useState(false);
  const [pendingOrderDismissiblePopupTime, setPopupTime] = useState<AnyDate | null>();
  const [now, setNow] = useState(Date.now);

  const begin = useEffectEvent((stored: Awaited<ReturnType<typeof readReminders>>) => {
    const { setupCompleted, onHomeDelivery, isDelistedStore } = profile;
    setWelcomeQuotes(!setupCompleted && !onHomeDelivery && !isDelistedStore && !stored.isUserWelcomed);
    setBankReminder(isBankReminderDue(profile, stored.lastBankReminder, new Date()));
    setPopupTime(stored.pendingOrderDismissiblePopupTime);
  });
  useEffect(() => {
    let isOpen = true;
    void readReminders().then((stored) => isOpen && begin(stored));
    return () => {
      isOpen = false;
    };
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: with each count of the orders they may be due again
  useEffect(() => setNow(Date.now()), [orderCountStats]);

  function welcomed() {
    setWelcomeQuotes(false);
    void appStorage.setIsUserWelcomed(true);
  }

  function closeBankReminder() {
    setBankReminder(false);
    void appStorage.setBankReminderCheck(new Date());
  }

  function closePendingOrders() {
    const time = new Date();
    setPopupTime(time);
    void appStorage.setPendingOrderDismissiblePopupTime(time);
  }

  return {
    welcomeQuotes,
    welcomed,
    bankReminder,
    closeBankReminder,
    popup: homePopup({
      profile,
      orderCountStats,
      coachMarks,
      appUpdatePopup,
      pendingOrderDismissiblePopupTime,
      now,
    }),
    closePendingOrders,
  };
}

async function readReminders() {
  const stored = await appStorage.get(
    'isUserWelcomed',
    'lastBankReminder',
    'pendingOrderDismissiblePopupTime',
  );
  return {
    isUserWelcomed: stored?.isUserWelcomed === true,
    lastBankReminder: (stored?.lastBankReminder ?? null) as AnyDate | null,
    pendingOrderDismissiblePopupTime: (stored?.pendingOrderDismissiblePopupTime ?? null) as AnyDate | null,
  };
}
