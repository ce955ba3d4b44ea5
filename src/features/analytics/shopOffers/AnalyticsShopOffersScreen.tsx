import { ScrollView } from 'react-native';
import {
  comboOffersPerformance,
  spendOffersPerformance,
  valueOffersPerformance,
} from '@/core/api/analyticsApi';
import { audioFiles } from '@/core/constants/audioFiles';
import { useRequest } from '@/core/hooks/useRequest';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { useText } from '@/ui/useText';
import { DetailPage } from '../common/DetailPage';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';
import { useRange } from '../common/useRange';
import { useNarrator } from '../narration/useNarrator';
import { ComboOfferSection, ValueOfferSection } from './offerSections';

/** The results of the shop's own offers, by kind. A kind that can't be loaded is left out. */
export function AnalyticsShopOffersScreen() {
  const styles = useAnalyticsStyles();
  const text = useText();
  const narrator = useNarrator(audioFiles.analytics.shopOffers);
  const query = useRange();
  const combo = useRequest({
    query,
    load: (range, signal) => comboOffersPerformance('GET', {}, range, signal),
  });
  const value = useRequest({
    query,
    load: (range, signal) => spendOffersPerformance('GET', {}, range, signal),
  });
  const discount = useRequest({
    query,
    load: (range, signal) => valueOffersPerformance('GET', {}, range, signal),
  });
  const kinds = [combo, value, discount];

  function handleLoad(how: 'retry' | 'refresh') {
    narrator.stop();
    for (const kind of kinds) kind[how]();
  }

  return (
    <DetailPage
      title={text('SHOP_OFFERS_PERFORMANCE')}
      screen="Shop Offer Performance"
      isLoading={kinds.every(({ data }) => !data) && kinds.some(({ state }) => state.kind === 'loading')}
      hasFailed={kinds.every(({ hasFailed }) => hasFailed)}
      onRetry={() => handleLoad('retry')}
    >
      <ScrollView
        contentContainerStyle={styles.blocks}
        refreshControl={
          <PullToRefresh refreshing={combo.isRefreshing} onRefresh={() => handleLoad('refresh')} />
        }
      >
        {combo.data && (
          <ComboOfferSection comboOffers={combo.data} playAudio={() => narrator.handleAudio('comboOffers')} />
        )}
        {value.data && (
          <ValueOfferSection valueOffers={value.data} playAudio={() => narrator.handleAudio('freeProduct')} />
        )}
        {discount.data && (
          <ValueOfferSection
            valueOffers={discount.data}
            discountOffers
            playAudio={() => narrator.handleAudio('instantDiscount')}
          />
        )}
      </ScrollView>
    </DetailPage>
  );
}
