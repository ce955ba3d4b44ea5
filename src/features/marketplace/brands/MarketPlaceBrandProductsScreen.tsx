import { NO_ANSWER } from '@/core/api/http';
import { brandProducts } from '@/core/api/marketplaceApi';
import type { BrandProduct } from '@/core/api/types/marketplace';
import { usePagedList } from '@/core/hooks/usePagedList';
import { type Id, useRouteParams } from '@/core/navigation/routes';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { PagedList } from '@/ui/PagedList';
import { SupportButton } from '@/ui/support/SupportButton';
import { useText } from '@/ui/useText';
import { CartBar } from '../cart/CartBar';
import { EarlierPaymentNotice } from '../checkout/EarlierPaymentNotice';
import { MarketplacePage } from '../MarketplacePage';
import { marketplaceScreens } from '../marketplaceEvents';
import { BrandProductCard } from './BrandProductCard';

const screen = marketplaceScreens.MARKETPLACE_PRODUCTS;

/** The products of one brand. */
export function MarketPlaceBrandProductsScreen() {
  const text = useText();
  const { brandId = '', brandName } = useRouteParams<'MarketPlaceBrandProducts'>();
  const products = usePagedList<BrandProduct, Id>({
    query: brandId,
    load: async (id, { next }, signal) => (id === '' ? NO_ANSWER : brandProducts(id, next ?? '', signal)),
    idOf: ({ id }) => String(id),
  });

  return (
    <MarketplacePage screen={screen} pageTitle={brandName || 'Brand'} details={{ brandName }}>
      <EarlierPaymentNotice />
      <PagedList
        list={products}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <BrandProductCard product={item} />}
        empty={<EmptyBlock color="BLACK_LIGHTER" words={text('NO_DATA_FOUND')} />}
        bottomSpace={140}
      />
      <SupportButton shiftHelpIconUpward screen={screen} />
      <CartBar />
    </MarketplacePage>
  );
}
