/** A run of four digits that is not part of a longer number. */
const CODE = /(?<!\d)\d{4}(?!\d)/;

/**
 * Waits for one SMS with a sign-in code. Returns the way to stop waiting; nothing is heard after that.
 * Where codes can't be read the retailer types them, so a failure has nobody to tell.
 */
export type OnSmsCode = (hear: (code: string) => void) => () => void;

export const onSmsCode: OnSmsCode = (hear) => {
  let isWaiting = true;
  let stop = () => {};
  import('react-native-otp-verify')
    .then(async ({ addListener, getHash, getOtp }) => {
      // The phone hands over only messages that end with the app's own hash.
      if (!(await getHash())?.length || !isWaiting) return;
      const listening = addListener((message) => {
        const [code] = CODE.exec(message) ?? [];
        if (isWaiting && code) hear(code);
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
