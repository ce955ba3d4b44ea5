import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getSOAErrorText, isRefusal } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import type { Data } from '@/core/api/services';
import * as signInApi from '@/core/api/signInApi';
import type { SignIn } from '@/core/api/types/signIn';
import { tries } from '@/core/hooks/tries';
import { useBackButton } from '@/core/hooks/useBackButton';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import * as adsAppEvents from '@/core/services/adsAppEvents';
import * as attributionTracking from '@/core/services/attributionTracking';
import { attributionEvents, buttonNames, funnelEvents, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { signIn } from '@/core/session/session';
import { pickFrom } from '@/core/state/requests';
import { closeApp } from '@/platform/backButton';
import { onSmsCode } from '@/platform/smsCode';
import type { AppTextInputHandle } from '@/ui/AppTextInput';
import { validateForm } from '@/ui/validation/validateForm';
import { validateRegex } from '@/ui/validation/validateRegex';
import { reportSignIn } from './reportSignIn';
import { useOneTimeCode } from './useOneTimeCode';

const SIGN_IN_TRIES = 3;
const WRITE_TRIES = 3;

/** Why the last step of the sign-in failed. `refused` carries the server's own message. */
export type Problem =
  | { kind: 'refused'; message: string }
  | { kind: 'wrong code' }
  | { kind: 'failed' }
  /** The code was right, but the phone couldn't store the sign-in. It can be stored later without a new code. */
  | { kind: 'not stored'; record: SignIn };

const passes = (values: { phoneNumber: string } | { otp: string }) =>
  Object.keys(validateForm({}, values)).length === 0;

export function useSignIn() {
  const [stage, setStage] = useState<'phoneNumber' | 'otp'>('phoneNumber');
  const [phoneNumber, setPhoneNumber] = useState('');
  const [otp, setOtp] = useState('');
  const [problem, setProblem] = useState<Problem | null>(null);
  const [smsAwaitedSince, setSmsAwaitedSince] = useState<number | null>(null);
  /** The code of an SMS that hasn't been entered yet. */
  const [smsCode, setSmsCode] = useState<string | null>(null);
  const otpField = useRef<AppTextInputHandle>(null);
  const code = useOneTimeCode();
  const { running, runAlone } = useOneAtATime<'asking'>();
  const isLoading = running !== null;

  useEffect(() => {
    adsAppEvents.logEvent(funnelEvents.GET_OTP_PAGE);
    attributionTracking.logEvent(attributionEvents.GET_OTP_PAGE);
  }, []);

  function submitPhoneNumber() {
    trackTap({ button: buttonNames.SUBMIT_PHONE_NO, screen: screenNames.AUTH, phone_number: phoneNumber });
    adsAppEvents.logAdsAchieveLevel();
    adsAppEvents.logEvent(funnelEvents.GET_OTP);
    attributionTracking.logEvent(attributionEvents.GET_OTP);
    adsAppEvents.logEvent(funnelEvents.ENTER_OTP_PAGE);
    attributionTracking.logEvent(attributionEvents.ENTER_OTP_PAGE);
    sendOTP();
  }

  function resendOtp() {
    adsAppEvents.logEvent(funnelEvents.RESEND_OTP);
    attributionTracking.logEvent(attributionEvents.RESEND_OTP);
    trackTap({ button: buttonNames.RESEND_OTP, screen: screenNames.AUTH, phone_number: phoneNumber });
    setOtp('');
    sendOTP();
  }

  function sendOTP() {
    setProblem(null);
    // On a slow line the SMS overtakes the answer.
    setSmsAwaitedSince(Date.now());
    void runAlone('asking', async () => {
      const answer = await signInApi.generateOtp('POST', { phone_number: phoneNumber, role: 'RETAILER' });
      if (!answer.ok || answer.status !== 200) return setProblem(problemOf(answer));
      setStage('otp');
      code.renew();
      otpField.current?.focus();
    });
  }

  /** Goes back to the phone number, for a retailer who mistyped it. */
  function changeNumber() {
    if (isLoading) return;
    setSmsAwaitedSince(null);
    setProblem(null);
    setOtp('');
    setStage('phoneNumber');
  }
  useBackButton(() => (stage === 'otp' ? changeNumber() : closeApp()));

  function submitOTP(typed = otp) {
    trackTap({ button: buttonNames.SUBMIT_OTP, screen: screenNames.AUTH, phone_number: phoneNumber });
    adsAppEvents.logEvent(funnelEvents.SUBMIT_OTP);
    attributionTracking.logEvent(attributionEvents.OTP_ENTERED);
    setSmsAwaitedSince(null);
    setProblem(null);
    const accepted = problem?.kind === 'not stored' ? problem.record : null;
    void runAlone('asking', () => (accepted ? enter(accepted) : authorize(typed)));
  }

  /** Retries on network and server errors, but never with a code that the server has refused. */
  async function authorize(typed: string, triesLeft = SIGN_IN_TRIES): Promise<void> {
    const { answer, isRefused, isWrong } = await code.check(phoneNumber, typed);
    const signedIn = pickFrom(answer, recordOf);
    if (signedIn.ok) return enter(signedIn.data);
    if (!isRefused && triesLeft > 1) return authorize(typed, triesLeft - 1);
    setProblem({ kind: isWrong ? 'wrong code' : 'failed' });
    if (!isRefused) return;
    setOtp('');
    otpField.current?.focus();
  }

  async function enter(record: SignIn) {
    attributionTracking.logEvent(attributionEvents.OTP_VERIFIED);
    if (await tries(WRITE_TRIES, () => signIn(record))) reportSignIn(phoneNumber, record.stores);
    else setProblem(record.logout_user ? { kind: 'failed' } : { kind: 'not stored', record });
  }

  useEffect(() => {
    if (smsAwaitedSince !== null) return onSmsCode(setSmsCode);
  }, [smsAwaitedSince]);

  /** The SMS proves that a code was sent, even if the answer to the request got lost. */
  const enterCodeOfSms = useEffectEvent((received: string) => {
    setSmsCode(null);
    setStage('otp');
    setOtp(received);
    submitOTP(received);
  });
  useEffect(() => {
    if (smsCode !== null && !isLoading) enterCodeOfSms(smsCode);
  }, [smsCode, isLoading]);

  /** Locked while a request runs: the number that got the code must be the one that signs in. */
  function handleChangePhoneNumber(typed: string) {
    if (isLoading || !validateRegex('phoneNumber', typed)) return;
    setPhoneNumber(typed);
    // An SMS that still comes has the code of the number before.
    setSmsAwaitedSince(null);
  }
  function handleChangeOTP(typed: string) {
    if (validateRegex('otp', typed)) setOtp(typed);
  }

  return {
    stage,
    phoneNumber,
    otp,
    otpField,
    problem,
    isLoading,
    resendClock: code.clock,
    canSubmitPhoneNumber: !isLoading && passes({ phoneNumber }),
    canSubmitOTP: !isLoading && passes({ otp }),
    handleChangePhoneNumber,
    handleChangeOTP,
    submitPhoneNumber,
    submitOTP: () => submitOTP(),
    resendOtp,
    changeNumber,
  };
}

/** The server sends a message for the retailer only when it refuses the number itself (status 400). */
function problemOf(answer: Answer<unknown>): Problem {
  const message = !answer.ok && isRefusal(answer.failure, 400) && getSOAErrorText(answer.failure);
  return message ? { kind: 'refused', message } : { kind: 'failed' };
}

/** Most servers wrap the record in `data`, some send it bare. */
function recordOf(body: Data<SignIn> | SignIn): SignIn {
  const record = 'data' in body ? body.data : body;
  return { ...record, retailer: { id: record.retailer.id }, stores: record.stores ?? [] };
}
