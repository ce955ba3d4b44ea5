import type { OnSmsCode } from './smsCode';

interface CodeRequest extends CredentialRequestOptions {
  otp: { transport: 'sms'[] };
}

// Chrome on Android reads a code that the SMS names for this page; other browsers offer nothing.
export const onSmsCode: OnSmsCode = (hear) => {
  const waiting = new AbortController();
  if ('OTPCredential' in window) {
    const request: CodeRequest = { otp: { transport: ['sms'] }, signal: waiting.signal };
    navigator.credentials
      .get(request)
      .then((credential) => {
        const code = (credential as { code?: string } | null)?.code;
        if (code && !waiting.signal.aborted) hear(code);
      })
      .catch(() => {});
  }
  return () => waiting.abort();
};
