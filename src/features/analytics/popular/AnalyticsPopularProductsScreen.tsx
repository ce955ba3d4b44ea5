import { ScrollView } from 'react-native';
import { useText } from '@/ui/useText';
import { DetailPage } from '../common/DetailPage';
import { POPULAR_SECTION, PopularProductRow } from './PopularProductRow';
import { usePopularProducts } from './usePopularProducts';

/** Products that sell well in the area but are missing from the shop's catalogue. */
export function AnalyticsPopularProductsScreen() {
  const text = useText();
  const { popularProducts, adding, added, add } = usePopularProducts();

  return (
    <DetailPage
      title={text('POPULAR_PRODUCTS')}
      screen={POPULAR_SECTION}
      fallback="Analytics"
      isWhite
      isLoading={popularProducts.state.kind === 'loading'}
      hasFailed={popularProducts.hasFailed}
      onRetry={popularProducts.retry}
    >
      <ScrollView showsVerticalScrollIndicator={false}>
        {popularProducts.data?.results?.map((item) => (
          <PopularProductRow
            key={item.productId}
            item={item}
            isListView
            addingToCatalouge={adding.includes(item.productId)}
            isAdded={added.includes(item.productId)}
            onAdd={() => add(item)}
          />
        ))}
      </ScrollView>
    </DetailPage>
  );
}
