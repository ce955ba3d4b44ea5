import { recommendedValueSpend } from '@/core/api/offerApi';
import { RecommendedList, type RecommendedTabProps } from './RecommendedList';
import { RecommendedValueOfferCard } from './RecommendedValueOfferCard';
import { valueDraftOf } from './recommendedDrafts';

export function RecommendedValueOffers(tab: RecommendedTabProps) {
  return (
    <RecommendedList
      {...tab}
      kind="value"
      load={recommendedValueSpend}
      renderCard={(offer) => {
        const draft = valueDraftOf(offer);
        return draft && <RecommendedValueOfferCard offer={offer} draft={draft} />;
      }}
    />
  );
}
