import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { LaunchIllustration } from '@/ui/drawings/LaunchIllustration';
import { IllustratedDialog } from '@/ui/sheets/IllustratedDialog';
import { useText } from '@/ui/useText';

interface Props {
  show: boolean;
  closeView: () => void;
  launchStore: () => void;
}

/** Asks the owner to confirm the launch of the shop. */
export function LaunchStoreDialog({ show, closeView, launchStore }: Props) {
  const text = useText();

  function close() {
    closeView();
    trackTap({ button: buttonNames.CLOSE_LAUNCH, screen: screenNames.MY_SHOP });
  }

  function launch() {
    launchStore();
    trackTap({ button: buttonNames.LAUNCH_STORE_ONLINE, screen: screenNames.MY_SHOP });
  }

  return (
    <IllustratedDialog
      show={show}
      onClose={closeView}
      onPressClose={close}
      Icon={LaunchIllustration}
      heading={`${text('YOUR_SHOP_IS_READY_TO_LAUNCH')}!`}
      subHeading={text('STORE_LAUNCH_QUOTES')}
      CTA2={launch}
      CTA2Text={text('LAUNCH').toUpperCase()}
    />
  );
}
