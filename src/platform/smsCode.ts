/** Four digits that aren't part of a longer number. */
const CODE = /(?<!\d)\d{4}(?!\d)/;

/**
 * Waits for one SMS with a sign-in code. Returns a function that stops waiting. Failures are ignored, because the
 * retailer can type the code.
 */
export type OnSmsCode = (onCode: (code: string) => void) => () => void;

export const onSmsCode: OnSmsCode = (onCode) => {
  let isWaiting = true;
  let stop = () => {};
  import('react-native-otp-verify')
    .then(async ({ addListener, getHash, getOtp }) => {
      // The phone passes on only messages that end with the app's hash.
      if (!(await getHash())?.length || !isWaiting) return;
      const listening = addListener((message) => {
        const [code] = CODE.exec(message) ?? [];
        if (isWaiting && code) onCode(code);
      });
      stop = () => listening.remove();
      await getOtp();
    })
    .catch(() => {});
  return () => {
    isWaiting = false;
    stop();
  };
};
