import { ScrollView } from 'react-native';
import { audioFiles } from '@/core/constants/audioFiles';
import { useText } from '@/ui/useText';
import { DetailPage } from '../common/DetailPage';
import { useNarrator } from '../narration/useNarrator';
import { TopCancelledProductsSection } from './TopCancelledProductsSection';
import { useLostSales } from './useLostSales';

/** The products that were cancelled most often, whose price and stock can be corrected right here. */
export function AnalyticsLostSalesScreen() {
  const text = useText();
  const narrator = useNarrator(audioFiles.analytics.lostSales);
  const { topCancelledProducts, ...changes } = useLostSales();

  return (
    <DetailPage
      title={text('LOST_SALES')}
      screen="Lost Sales"
      isLoading={topCancelledProducts.state.kind === 'loading'}
      hasFailed={topCancelledProducts.hasFailed}
      onRetry={topCancelledProducts.retry}
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        <TopCancelledProductsSection
          topCancelledProducts={topCancelledProducts.data?.results ?? []}
          playAudio={() => narrator.handleAudio('topCancelledProducts')}
          {...changes}
        />
      </ScrollView>
    </DetailPage>
  );
}
