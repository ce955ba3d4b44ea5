import { lookIfUnsure } from '@/core/api/failures';
import { switchSettlementModeApi, unlinkVpaApi } from '@/core/api/paymentApi';
import type { Profile } from '@/core/api/types/account';
import { errorToast } from '@/core/helpers/errorToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { useMain } from '@/core/state/hooks';
import { accountOf, hasBank, hasUpi } from '@/features/onboarding';
import { useLoadProfile } from '../useLoadProfile';

export function useUnlinkUpi(vpa: string) {
  const navigator = useNavigator();
  const profile = useMain((main) => main.profile);
  const loadProfile = useLoadProfile();
  const isOpen = useIsOpen();
  const { running, runAlone } = useOneAtATime<'unlink'>();

  async function unlink() {
    const sent = await unlinkVpaApi(vpa);
    const answer = await lookIfUnsure(sent, loadProfile, (found) => !hasUpi(accountOf(found)));
    if (!answer.ok) return errorToast();
    if (sent.ok) void loadProfile();
    if (profile) void switchToBank(profile);
    if (isOpen.current) backHandler(navigator, 'BankDetailsAndUpi');
  }

  return { isUnlinking: running !== null, unlink: () => runAlone('unlink', unlink) };
}

/** Without a bank account there is nothing to switch to, so a failure is no news. */
async function switchToBank(profile: Profile) {
  const answer = await switchSettlementModeApi(profile.code, { accountType: 'BANK' });
  if (!answer.ok && hasBank(accountOf(profile))) errorToast();
}
