import { useEffect } from 'react';
import { banners } from '@/core/api/homeApi';
import type { OfferCard } from '@/core/api/types/offers';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { useMain } from '@/core/state/hooks';
import { offerBanner } from '@/ui/share/shareTemplates';
import { useShare } from '@/ui/share/useShare';
import { useText } from '@/ui/useText';
import { CardSharePage } from './components/CardSharePage';
import { DailyCard } from './components/DailyCard';
import { SingleCardView } from './components/SingleCardView';
import { useCardId } from './useCardRoute';
import { useSingleCard } from './useSingleCard';

/** The daily card that a link names. Unlike `OfferBannerScreen` it is open to shops without home delivery too. */
export function SWCCardScreen() {
  const navigator = useNavigator();
  const profile = useMain((main) => main.profile);
  const text = useText();
  const uid = useCardId('uid');
  const { state, retry } = useSingleCard(uid, (id, signal) => banners('GET', {}, id, signal));
  const sharing = useShare();

  useEffect(() => {
    if (uid === null) backHandler(navigator, 'ShopCard');
  }, [uid, navigator]);

  function shareCard(card: OfferCard, url: string) {
    const { message } = offerBanner(card.text, profile ?? {});
    void sharing.share({ message, picture: url, preview: true });
  }

  return (
    <CardSharePage title={text('SHARE_WITH_CUSTOMERS')} sheet={sharing.sheet}>
      <SingleCardView state={state} retry={retry}>
        {(card) => <DailyCard card={card} page="card" onCaptured={(picture) => shareCard(card, picture)} />}
      </SingleCardView>
    </CardSharePage>
  );
}
