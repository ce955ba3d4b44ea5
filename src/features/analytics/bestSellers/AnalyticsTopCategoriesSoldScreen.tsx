import { ScrollView } from 'react-native';
import { getTopCategoriesSold } from '@/core/api/analyticsApi';
import { useRequest } from '@/core/hooks/useRequest';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { useText } from '@/ui/useText';
import { DetailPage } from '../common/DetailPage';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';
import { useRange } from '../common/useRange';
import { TOP_CATEGORIES_SECTION, TopCategorySoldRow } from './TopCategorySoldRow';

export function AnalyticsTopCategoriesSoldScreen() {
  const styles = useAnalyticsStyles();
  const text = useText();
  const topCategories = useRequest({
    query: useRange(),
    load: (range, signal) => getTopCategoriesSold('GET', range, signal),
  });

  return (
    <DetailPage
      title={text('TOP_CATEGORIES_SOLD')}
      screen={TOP_CATEGORIES_SECTION}
      isLoading={topCategories.state.kind === 'loading'}
      hasFailed={topCategories.hasFailed}
      onRetry={topCategories.retry}
    >
      <ScrollView
        contentContainerStyle={styles.blocks}
        refreshControl={
          <PullToRefresh refreshing={topCategories.isRefreshing} onRefresh={topCategories.refresh} />
        }
      >
        {topCategories.data?.results?.map((item) => (
          <TopCategorySoldRow key={item.categoryCode} item={item} />
        ))}
      </ScrollView>
    </DetailPage>
  );
}
