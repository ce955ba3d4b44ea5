import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { brands } from '@/core/api/marketplaceApi';
import { useRequest } from '@/core/hooks/useRequest';
import { useNavigator } from '@/core/navigation/routes';
import { useDispatch, useMarketplace } from '@/core/state/hooks';
import { cartLoadActions } from '@/core/state/marketplace';
import { AppText } from '@/ui/AppText';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Spinner } from '@/ui/Spinner';
import { SupportButton } from '@/ui/support/SupportButton';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { CartBar } from '../cart/CartBar';
import { EarlierPaymentNotice } from '../checkout/EarlierPaymentNotice';
import { CartIcon } from '../drawings/CartIcon';
import { IconDisc } from '../drawings/IconDisc';
import { MarketplacePage } from '../MarketplacePage';
import { marketplaceScreens } from '../marketplaceEvents';
import { BrandCard } from './BrandCard';
import { YourOrdersButton } from './YourOrdersButton';

const screen = marketplaceScreens.MARKETPLACE_BRANDS;

/** The brands that sell to shops. */
export function MarketPlaceBrandsScreen() {
  const navigator = useNavigator();
  const dispatch = useDispatch();
  const text = useText();
  const list = useRequest({ load: (_, signal) => brands(signal) });
  const hasCart = useMarketplace((marketplace) => marketplace.cartDetails !== null);
  const findCart = useEffectEvent(() => {
    if (!hasCart) dispatch(cartLoadActions.loadRequest());
  });
  useEffect(() => findCart(), []);

  return (
    <MarketplacePage screen={screen} pageTitle={text('BRANDS')}>
      <View style={styles.band}>
        <IconDisc Icon={CartIcon} color="BLUE" size={36} />
        <AppText size="XL" weight="BLACK" color="BLUE" style={styles.title}>
          {text('KIROVO_MARKETPLACE')}
        </AppText>
      </View>
      <YourOrdersButton />
      <EarlierPaymentNotice />
      {list.state.kind === 'loading' && <Spinner style={styles.note} />}
      {list.hasFailed && (
        <View style={styles.failed}>
          <ErrorRetry showImage handleRetry={list.retry} />
        </View>
      )}
      {list.data && !list.hasFailed && (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
          refreshControl={<PullToRefresh refreshing={list.isRefreshing} onRefresh={list.refresh} />}
        >
          {list.data.data.map((brand) => (
            <Touchable
              key={brand.id}
              style={styles.brand}
              onPress={() =>
                navigator.navigate('MarketPlaceBrandProducts', {
                  brandId: brand.id,
                  brandName: brand.businessName ?? '',
                })
              }
            >
              <BrandCard brand={brand} />
            </Touchable>
          ))}
          {list.data.data.length === 0 && <EmptyBlock color="BLACK_LIGHTER" words={text('NO_DATA_FOUND')} />}
        </ScrollView>
      )}
      <SupportButton shiftHelpIconUpward screen={screen} />
      <CartBar />
    </MarketplacePage>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[3],
    padding: SPACERS[4],
    backgroundColor: COLORS.WHITE,
  },
  title: { flex: 1 },
  note: { padding: SPACERS[6] },
  // Keeps RETRY above the cart bar and the help button, which float over the page.
  failed: { flex: 1, paddingBottom: 104 },
  list: { flexGrow: 1, gap: SPACERS[2], paddingHorizontal: SPACERS[4], paddingBottom: 140 },
  brand: { overflow: 'hidden', borderRadius: SPACERS[4], backgroundColor: COLORS.WHITE },
});
