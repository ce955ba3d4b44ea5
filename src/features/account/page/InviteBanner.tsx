import { buttonNames, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { AppText } from '@/ui/AppText';
import { ReferralBanner } from '@/ui/ReferralBanner';
import { useText } from '@/ui/useText';

export function InviteBanner() {
  const text = useText();

  function report() {
    weLogEvent({
      BUTTON: buttonNames.BANNER_CLICKED,
      Page: screenNames.ACCOUNT_PAGE,
      type: 'Invite Friends',
    });
  }

  return (
    <ReferralBanner aspectRatio={2} onPress={report}>
      <AppText size="LG" weight="BLACK" color="YELLOW">
        {text('INVITE_FRIENDS')}
      </AppText>
      <AppText size="SM" color="WHITE">
        {text('INVITE_FRIENDS_DESC')}
      </AppText>
    </ReferralBanner>
  );
}
