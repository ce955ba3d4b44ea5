import { trackTap } from '@/core/services/trackTap';

/** Creates the press handlers of a screen. Each runs its action and then reports the button. */
export const trackedOn = (screen: string) => (button: string, action: () => unknown) => () => {
  action();
  trackTap({ button, screen });
};
