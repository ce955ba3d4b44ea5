import { trackTap } from '@/core/services/trackTap';

/** Makes the presses of one screen: each runs its action, and then reports its button. */
export const trackedOn = (screen: string) => (button: string, action: () => unknown) => () => {
  action();
  trackTap({ button, screen });
};
