import type { OnSmsCode } from './smsCode';

interface CodeRequest extends CredentialRequestOptions {
  otp: { transport: 'sms'[] };
}

// Only Chrome on Android supports this, for SMS that end with this page's address.
export const onSmsCode: OnSmsCode = (onCode) => {
  const waiting = new AbortController();
  if ('OTPCredential' in window) {
    const request: CodeRequest = { otp: { transport: ['sms'] }, signal: waiting.signal };
    navigator.credentials
      .get(request)
      .then((credential) => {
        const code = (credential as { code?: string } | null)?.code;
        if (code && !waiting.signal.aborted) onCode(code);
      })
      .catch(() => {});
  }
  return () => waiting.abort();
};
