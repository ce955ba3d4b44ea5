import { verificationCall } from '@/core/api/accountApi';
import type { Answer } from '@/core/api/http';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { AppText } from '../AppText';
import { Button } from '../Button';
import { SuccessBadgeIcon } from '../drawings/SuccessBadgeIcon';
import { VerificationCallIcon } from '../drawings/VerificationCallIcon';
import { commonStyles } from '../styles/commonStyles';
import { useText } from '../useText';
import { HelpButton } from './HelpButton';
import { HelpRequestDialog } from './HelpRequestDialog';
import { useHelpRequest } from './useHelpRequest';
import { useShopOfEvents } from './useShopOfEvents';

interface Props {
  /** Draws the button; without it there is only the dialog of a request that a link asked for. */
  show?: boolean;
  /** Gets false when the dialog closes. */
  toggleHelp?: (isShown: boolean) => void;
  /** With `verificationCallViaDeeplink` in its parameters the request goes out at once. */
  route?: { params?: { verificationCallViaDeeplink?: string } };
  /** The tracking name of the page around it. */
  screen?: string;
}

/** Asks the marketplace to call the retailer, who has signed up and is still to be verified. */
export function VerificationCallCard({ show = false, toggleHelp, route, screen }: Props) {
  const text = useText();
  const shop = useShopOfEvents();
  const call = useHelpRequest({
    ask: requestCall,
    onClose: () => toggleHelp?.(false),
    isAskedByLink: Boolean(route?.params?.verificationCallViaDeeplink),
  });

  function press() {
    const button = buttonNames.GET_VERIFICATION_CALL;
    logButtonClick({ button, screen: screen || screenNames.MY_SHOP, ...shop });
    call.send();
  }

  return (
    <>
      {show && (
        <HelpButton Icon={VerificationCallIcon} label={text('GET_VERIFICATION_CALL')} onPress={press} />
      )}
      <HelpRequestDialog request={call}>
        <SuccessBadgeIcon width={96} height={96} />
        <AppText size="MD" color="BLACK_72" align="center">
          {text('CALL_INITIATE_DESC')}
        </AppText>
        <Button
          label={text('OKAY')}
          textStyles={{ size: 'XREG' }}
          style={commonStyles.width100}
          onPress={call.close}
        />
      </HelpRequestDialog>
    </>
  );
}

/** Only status 200 promises a call; any other success doesn't. */
async function requestCall(): Promise<Answer<unknown>> {
  const answer = await verificationCall('POST');
  if (!answer.ok || answer.status === 200) return answer;
  return { ok: false, failure: { kind: 'refused', status: answer.status, body: answer.data } };
}
