import { useEffect, useEffectEvent, useRef, useState } from 'react';
import * as apiClient from '@/core/api/apiClient';
import { getSOAErrorText, isRefusal, lookIfUnsure } from '@/core/api/failures';
import type { Profile } from '@/core/api/types/account';
import { errorToast } from '@/core/helpers/errorToast';
import { tries } from '@/core/hooks/tries';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { openShop } from '@/core/navigation/openShop';
import { useNavigator } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { routeOf } from '@/core/session/shopSession';
import { profileLoadSuccess } from '@/core/state/actions';
import { useDispatch, useMain } from '@/core/state/hooks';
import { useText } from '@/ui/useText';
import { useOneTimeCode } from './useOneTimeCode';

const PROFILE_TRIES = 3;
const RELIST_PAGE = { Screen: 'Relist Page' };

/** Without its new profile the app would still take the shop for delisted, and lead every press back here. */
async function relistAndLoad() {
  const load = () => apiClient.storeProfile('GET');
  const relisted = await apiClient.relistStore();
  if (relisted.ok) return tries(PROFILE_TRIES, load);
  return lookIfUnsure<Profile, Profile>(relisted, load, (found) => !found.isDelistedStore);
}

/** Puts a delisted shop back on the marketplace, once a code has shown that the owner asks for it. */
export function useRelisting() {
  const navigator = useNavigator();
  const dispatch = useDispatch();
  const text = useText();
  const phone_number = String(useMain((main) => main.profile?.phoneNumber ?? ''));
  const [otp, setOtp] = useState('');
  const code = useOneTimeCode({ isSentAtOnce: true });
  const { running, runAlone } = useOneAtATime<'relisting'>();
  const isOpen = useIsOpen();
  /** A code works once: when only the relisting failed, it is not asked for again. */
  const isCodeAccepted = useRef(false);

  const begin = useEffectEvent(sendOTP);
  useEffect(() => void begin(), []);

  async function sendOTP() {
    const answer = await apiClient.generateOtp('POST', { phone_number, role: 'RETAILER' });
    if (answer.ok) return;
    const message = isRefusal(answer.failure, 400) && getSOAErrorText(answer.failure);
    errorToast(message || text('OOPS_SOMETHING_WENT_WRONG'));
  }

  function resendOTP() {
    code.renew();
    void sendOTP();
    logEvent('Store Relist Resent OTP', RELIST_PAGE);
  }

  async function checkCode(): Promise<boolean> {
    if (isCodeAccepted.current) return true;
    const { answer, isWrong } = await code.check(phone_number, otp);
    isCodeAccepted.current = answer.ok;
    logEvent('Store Relist OTP Submit', { ...RELIST_PAGE, Status: answer.ok ? 'True' : 'False' });
    if (!answer.ok) errorToast(text(isWrong ? 'WRONG_OTP' : 'OOPS_SOMETHING_WENT_WRONG'));
    return answer.ok;
  }

  async function relist() {
    if (!(await checkCode())) return;
    const loaded = await relistAndLoad();
    if (!loaded.ok) return errorToast(text('OOPS_SOMETHING_WENT_WRONG'));
    dispatch(profileLoadSuccess({ data: loaded.data }));
    if (isOpen.current) openShop(navigator, routeOf(loaded.data));
  }

  return {
    phoneNumber: phone_number,
    otp,
    setOtp,
    resendClock: code.clock,
    resendOTP,
    isLoading: running !== null,
    relist: () => runAlone('relisting', relist),
  };
}
