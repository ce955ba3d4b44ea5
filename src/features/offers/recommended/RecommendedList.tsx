import { Fragment, type ReactElement } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Answer } from '@/core/api/http';
import type { RecommendedOffers } from '@/core/api/types/offers';
import { useOnAppReturn } from '@/core/hooks/focus';
import { useRequest } from '@/core/hooks/useRequest';
import { logScreenLoad } from '@/core/services/engagementTracking';
import { screenNames } from '@/core/services/eventNames';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Spinner } from '@/ui/Spinner';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { SUPPORT_SPACE } from '../useOfferStyles';
import { CreateYourOwnOfferBanner } from './CreateYourOwnOfferBanner';

const CARDS_ABOVE_BANNER = 2;

export interface RecommendedTabProps {
  /** Shows the form instead of the list. */
  toggleRecommendedTab: () => void;
}

interface Props<Offer> extends RecommendedTabProps {
  kind: 'value' | 'combo';
  load: (signal: AbortSignal) => Promise<Answer<RecommendedOffers<Offer>>>;
  /** Returns null for an offer that can't be shown. */
  renderCard: (offer: Offer) => ReactElement | null;
}

/** The offers that the marketplace recommends. All cards stay mounted, since each holds whether it was added. */
export function RecommendedList<Offer extends { id: number }>({
  kind,
  load,
  renderCard,
  toggleRecommendedTab,
}: Props<Offer>) {
  const text = useText();
  const { state, data, hasFailed, isRefreshing, refresh, reload, retry } = useRequest({
    load: (_, signal) => load(signal),
    onLoaded({ count }) {
      if (count === 0) toggleRecommendedTab();
      logScreenLoad({
        screen: screenNames.ADD_RECOMMENDED_OFFERS,
        'offer type': kind,
        'offers count': count,
      });
    },
  });
  // Another phone of the shop may have added some of them.
  useOnAppReturn(reload);
  const isLoading = state.kind === 'loading' || isRefreshing;
  const cards = (data?.data ?? [])
    .map((offer) => ({ id: offer.id, card: renderCard(offer) }))
    .filter(({ card }) => card);
  const bannerAt = Math.min(CARDS_ABOVE_BANNER, cards.length - 1);

  function loadAgain() {
    if (isLoading) return;
    if (data) refresh();
    else retry();
  }

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={loadAgain} />}
    >
      {cards.map(({ id, card }, index) => (
        <Fragment key={id}>
          {index === bannerAt && (
            <CreateYourOwnOfferBanner
              isCombo={kind === 'combo'}
              toggleRecommendedTab={toggleRecommendedTab}
            />
          )}
          {card}
        </Fragment>
      ))}
      {state.kind === 'loading' && <Spinner style={styles.loading} />}
      {!isLoading && hasFailed && <ErrorRetry handleRetry={loadAgain} />}
      {!isLoading && !hasFailed && cards.length === 0 && (
        <EmptyBlock words={text('NO_RESULT_FOUND')} weight="BOLD" />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: SPACERS[2], paddingBottom: SUPPORT_SPACE + SPACERS[4] },
  loading: { padding: SPACERS[6] },
});
