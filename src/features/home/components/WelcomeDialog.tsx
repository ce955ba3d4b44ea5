import type { Profile } from '@/core/api/types/account';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { WelcomeIllustration } from '@/ui/drawings/WelcomeIllustration';
import { IllustratedDialog } from '@/ui/sheets/IllustratedDialog';
import { useText } from '@/ui/useText';

interface Props {
  show: boolean;
  store: Profile;
  /** Runs however the dialog is closed. */
  getStarted: () => void;
}

/** Welcomes the owner of a new shop. */
export function WelcomeDialog({ show, store, getStarted }: Props) {
  const text = useText();
  const [firstName] = (store.ownerName ?? '').trim().split(/\s+/);
  const greeting = [text('WELCOME'), firstName].filter(Boolean).join(' ');

  function press(button: string) {
    getStarted();
    trackTap({ button, screen: screenNames.MY_SHOP });
  }

  return (
    <IllustratedDialog
      show={show}
      onClose={getStarted}
      onPressClose={() => press(buttonNames.WELCOME_LETS_START)}
      Icon={WelcomeIllustration}
      heading={`${greeting}!`}
      subHeading={text('WELCOME_QUOTES_STR')}
      CTA2={() => press(buttonNames.WELCOME_GET_STARTED)}
      CTA2Text={text('LETS_GO_STR')}
    />
  );
}
