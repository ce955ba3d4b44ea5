import { useEffect, useEffectEvent, useRef, useState } from 'react';
import * as apiClient from '@/core/api/apiClient';
import { getSOAErrorText, isLost, isRefusal } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import type { Data } from '@/core/api/services';
import type { SignIn } from '@/core/api/types/signIn';
import { tries } from '@/core/hooks/tries';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import * as adsAppEvents from '@/core/services/adsAppEvents';
import * as attributionTracking from '@/core/services/attributionTracking';
import { attributionEvents, buttonNames, funnelEvents, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { signIn } from '@/core/session/session';
import { pickFrom } from '@/core/state/requests';
import { onSmsCode } from '@/platform/smsCode';
import type { AppTextInputHandle } from '@/ui/AppTextInput';
import { validateForm } from '@/ui/validation/validateForm';
import { validateRegex } from '@/ui/validation/validateRegex';
import { reportSignIn } from './reportSignIn';
import { useResendClock } from './useResendClock';

const SIGN_IN_TRIES = 3;
const WRITE_TRIES = 3;
const WRONG_CODE = 401;

/** Why the retailer is not a step further. `told`: in the server's own words. */
export type Problem = { kind: 'told'; message: string } | { kind: 'wrong code' } | { kind: 'failed' };

const passes = (values: { phoneNumber: string } | { otp: string }) =>
  Object.keys(validateForm({}, values)).length === 0;

export function useSignIn() {
  const [stage, setStage] = useState<'phoneNumber' | 'otp'>('phoneNumber');
  const [phoneNumber, setPhoneNumber] = useState('');
  const [otp, setOtp] = useState('');
  const [problem, setProblem] = useState<Problem | null>(null);
  const [smsAwaitedSince, setSmsAwaitedSince] = useState<number | null>(null);
  const otpField = useRef<AppTextInputHandle>(null);
  const resendClock = useResendClock();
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
    void runAlone('asking', async () => {
      const answer = await apiClient.generateOtp('POST', { phone_number: phoneNumber, role: 'RETAILER' });
      if (!answer.ok || answer.status !== 200) return setProblem(problemOf(answer));
      setStage('otp');
      setSmsAwaitedSince(Date.now());
      resendClock.restart();
      otpField.current?.focus();
    });
  }

  function submitOTP(code = otp) {
    trackTap({ button: buttonNames.SUBMIT_OTP, screen: screenNames.AUTH, phone_number: phoneNumber });
    adsAppEvents.logEvent(funnelEvents.SUBMIT_OTP);
    attributionTracking.logEvent(attributionEvents.OTP_ENTERED);
    setSmsAwaitedSince(null);
    setProblem(null);
    void runAlone('asking', async () => enter(await authorize(phoneNumber, code)));
  }

  async function enter({ answer, wasLost }: Authorization) {
    if (answer.ok) {
      attributionTracking.logEvent(attributionEvents.OTP_VERIFIED);
      const record = answer.data;
      if (!(await tries(WRITE_TRIES, () => signIn(record)))) return setProblem({ kind: 'failed' });
      reportSignIn(phoneNumber, record.stores);
    } else if (isRefusal(answer.failure, WRONG_CODE)) {
      // The try whose answer got lost may have used up a right code. Only a new one helps then.
      if (wasLost) resendClock.stop();
      setProblem({ kind: wasLost ? 'failed' : 'wrong code' });
      setOtp('');
      otpField.current?.focus();
    } else setProblem({ kind: 'failed' });
  }

  const enterCodeOfSms = useEffectEvent((code: string) => {
    setOtp(code);
    submitOTP(code);
  });
  useEffect(() => {
    if (smsAwaitedSince !== null) return onSmsCode((code) => enterCodeOfSms(code));
  }, [smsAwaitedSince]);

  /** The number that the code is sent to is the one that signs in. */
  function handleChangePhoneNumber(typed: string) {
    if (!isLoading && validateRegex('phoneNumber', typed)) setPhoneNumber(typed);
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
    resendClock: resendClock.clock,
    canSubmitPhoneNumber: !isLoading && passes({ phoneNumber }),
    canSubmitOTP: !isLoading && passes({ otp }),
    handleChangePhoneNumber,
    handleChangeOTP,
    submitPhoneNumber,
    submitOTP: () => submitOTP(),
    resendOtp,
  };
}

/** Only a refusal of the number itself comes with words for the retailer. */
function problemOf(answer: Answer<unknown>): Problem {
  const message = !answer.ok && isRefusal(answer.failure, 400) && getSOAErrorText(answer.failure);
  return message ? { kind: 'told', message } : { kind: 'failed' };
}

interface Authorization {
  answer: Answer<SignIn>;
  /** An earlier try got no answer. */
  wasLost: boolean;
}

/** Asks again when something goes wrong on the way, but never with a code that was refused. */
async function authorize(
  phone_number: string,
  otp: string,
  triesLeft = SIGN_IN_TRIES,
  wasLost = false,
): Promise<Authorization> {
  const answer = await apiClient.signUp('POST', { phone_number, role: 'RETAILER', otp });
  if (answer.ok) return { answer: pickFrom(answer, recordOf), wasLost };
  if (isRefusal(answer.failure, WRONG_CODE) || triesLeft === 1) return { answer, wasLost };
  return authorize(phone_number, otp, triesLeft - 1, wasLost || isLost(answer.failure));
}

/** The record lies in the body's `data`; some servers send it bare. */
function recordOf(body: Data<SignIn> | SignIn): SignIn {
  const record = 'data' in body ? body.data : body;
  return { ...record, retailer: { id: record.retailer.id }, stores: record.stores ?? [] };
}
