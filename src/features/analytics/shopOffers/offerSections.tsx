import { type ReactElement, useState } from 'react';
import type { AnalyticsOfferPerformance, AnalyticsOfferStat } from '@/core/api/types/analytics';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { PlusIcon } from '@/ui/drawings/PlusIcon';
import { useText } from '@/ui/useText';
import { AnalyticsCard } from '../common/AnalyticsCard';
import { CardLink } from '../common/CardLink';
import { FoldedRows } from '../common/FoldedRows';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { Speaker } from '../narration/Speaker';
import { OfferTotals } from './OfferTotals';
import { type OfferKind, offerKinds } from './offerKinds';
import { ComboOfferRow, ValueOfferRow } from './offerRows';

interface ComboProps {
  comboOffers: AnalyticsOfferPerformance;
  playAudio: () => void;
}

export function ComboOfferSection({ comboOffers, playAudio }: ComboProps) {
  return (
    <OfferSection
      kind={offerKinds.combo}
      performance={comboOffers}
      playAudio={playAudio}
      row={(offer) => <ComboOfferRow key={offer.offerId} offer={offer} />}
    />
  );
}

interface ValueProps {
  valueOffers: AnalyticsOfferPerformance;
  /** The offers are instant discounts instead of free products. */
  discountOffers?: boolean;
  playAudio: () => void;
}

export function ValueOfferSection({ valueOffers, discountOffers = false, playAudio }: ValueProps) {
  const kind = discountOffers ? offerKinds.discount : offerKinds.value;
  return (
    <OfferSection
      kind={kind}
      performance={valueOffers}
      playAudio={playAudio}
      row={(offer) => <ValueOfferRow key={offer.offerId} offer={offer} kind={kind} />}
    />
  );
}

interface SectionProps {
  kind: OfferKind;
  performance: AnalyticsOfferPerformance;
  playAudio: () => void;
  row: (offer: AnalyticsOfferStat) => ReactElement;
}

function OfferSection({ kind, performance, playAudio, row }: SectionProps) {
  const text = useText();
  const track = useAnalyticsEvents(kind.page);
  const navigator = useNavigator();
  const [isExpanded, setIsExpanded] = useState(false);

  function addOffer() {
    navigator.navigate('Offers', kind.adding);
    track(engagementEvents.ANALYTICS_CTA_CLICKED, { Section: kind.eventLabel, CTA_Clicked: 'ADD OFFER' });
  }

  return (
    <AnalyticsCard
      title={text(kind.heading)}
      speaker={<Speaker audioPlayed={kind.eventLabel} page={kind.page} playAudio={playAudio} />}
      link={<CardLink label={text('ADD_OFFER')} Icon={PlusIcon} onPress={addOffer} />}
      subheading={text(kind.subheading)}
    >
      <OfferTotals totals={performance} redemptionsLabel={text('TOTAL_OFFERS_REDEEMED')} />
      <FoldedRows isExpanded={isExpanded} onToggle={() => setIsExpanded(!isExpanded)}>
        {(performance.offers ?? []).map(row)}
      </FoldedRows>
    </AnalyticsCard>
  );
}
