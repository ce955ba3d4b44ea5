import type { AppUpdate } from '@/core/api/types/app';
import { Config } from '@/core/config';
import { openUrl } from '@/core/helpers/openUrl';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { UpdateIllustration } from '@/ui/drawings/UpdateIllustration';
import { IllustratedDialog } from '@/ui/sheets/IllustratedDialog';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';

const screen = screenNames.INITIAL_APP_LAUNCH;

/** Offers an app update. A mandatory one can't be skipped. */
export function UpdateDialog({ update, onDismiss }: { update: AppUpdate; onDismiss: () => void }) {
  const text = useText();
  const isMandatory = update.updateType === 'MANDATORY';

  function later() {
    onDismiss();
    trackTap({ button: buttonNames.APP_UPDATE_LATER, screen });
  }

  function updateNow() {
    void openUrl(Config.APP_STORE_URL);
    if (!isMandatory) onDismiss();
    trackTap({ button: buttonNames.APP_UPDATE_NOW, screen });
  }

  return (
    <IllustratedDialog
      show
      closeButton={false}
      onClose={isMandatory ? () => undefined : onDismiss}
      Icon={UpdateIllustration}
      iconMeta={{ pathFill: COLORS.BLUE, circleFill: COLORS.YELLOW }}
      heading={text('HURRAY_WE_HAVE_UPDATED_OUR_APP')}
      subHeading={text('IT_TAKES_LESS_THAN_TWO_MINS')}
      CTA1={later}
      CTA1Text={isMandatory ? '' : text('LATER')}
      CTA2={updateNow}
      CTA2Text={text('UPDATE_APP')}
    />
  );
}
