import { recommendedCombo } from '@/core/api/offerApi';
import { RecommendedComboOfferCard } from './RecommendedComboOfferCard';
import { RecommendedList, type RecommendedTabProps } from './RecommendedList';
import { comboDraftOf } from './recommendedDrafts';

export function RecommendedComboOffersTab(tab: RecommendedTabProps) {
  return (
    <RecommendedList
      {...tab}
      kind="combo"
      load={recommendedCombo}
      renderCard={(offer) => {
        const draft = comboDraftOf(offer);
        return draft && <RecommendedComboOfferCard offer={offer} draft={draft} />;
      }}
    />
  );
}
