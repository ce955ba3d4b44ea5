import { logEvent } from '@/core/services/attributionTracking';
import { attributionEvents, buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { storeLink } from '@/ui/share/shareTemplates';
import { useShare } from '@/ui/share/useShare';
import { useText } from '@/ui/useText';
import { CardSharePage } from './components/CardSharePage';
import { CardToShare } from './components/CardToShare';
import { CardScroll } from './components/SingleCardView';
import { BusinessCardBanner } from './pictures/BusinessCardBanner';
import { BusinessCardSquare } from './pictures/BusinessCardSquare';
import { useCardId } from './useCardRoute';

/** The shop's business card that a link names by `cardId`: the square one for 1, else the banner. */
export function BusinessCardScreen() {
  const profile = useMain((main) => main.profile);
  const text = useText();
  const isFirst = Number(useCardId('cardId')) === 1;
  const Card = isFirst ? BusinessCardSquare : BusinessCardBanner;
  const sharing = useShare();

  function report() {
    const variant = isFirst ? 'FIRST BUSINESS CARD' : 'SECOND BUSINESS CARD';
    trackTap({ button: buttonNames.SHARE_CARD_AS_MESSAGE, screen: screenNames.SHOP_CARD, variant });
    logEvent(attributionEvents.SHARE_BUSINESS_CARD, { variant });
  }

  function shareCard(url: string) {
    void sharing.share({ message: storeLink(profile ?? {}).message, picture: url });
  }

  return (
    <CardSharePage title={text('SHARE_WITH_CUSTOMERS')} sheet={sharing.sheet}>
      <CardScroll>
        <CardToShare shareLabel={text('SHARE')} onPress={report} onCaptured={shareCard}>
          <Card profile={profile} />
        </CardToShare>
      </CardScroll>
    </CardSharePage>
  );
}
