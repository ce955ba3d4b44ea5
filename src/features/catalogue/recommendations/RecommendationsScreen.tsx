import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { countBadge } from '@/core/helpers/countBadge';
import { useOnReturn } from '@/core/hooks/focus';
import { useRouteParams } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackScreenLoad, trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { Page } from '@/ui/Page';
import { TabLabel, TopTabs } from '@/ui/tabs/TopTabs';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { PriceRecommendationList } from './PriceRecommendationList';
import { ProductRecommendationList } from './ProductRecommendationList';

const TABS = [
  {
    key: 'price',
    title: 'UPDATE_PRICES',
    countField: 'priceRecommendationCount',
    button: buttonNames.UPDATE_PRICES,
    screen: screenNames.PRICE_RECOMMENDATIONS,
  },
  {
    key: 'product',
    title: 'ADD_PRODUCTS',
    countField: 'productRecommendationCount',
    button: buttonNames.ADD_PRODUCTS,
    screen: screenNames.PRODUCT_RECOMMENDATIONS,
  },
] as const;

type Tab = (typeof TABS)[number];

/** The prices and the products that the marketplace recommends to the shop. */
export function RecommendationsScreen() {
  const { recommendType } = useRouteParams<'Recommendations'>();
  const text = useText();
  const stats = useMain((main) => main.recommendationStats);
  const [tab, setTab] = useState<Tab>(recommendType === 'product' ? TABS[1] : TABS[0]);
  useOnReturn(() => trackScreenLoad(tab.screen));

  function handleChangeType(chosen: Tab) {
    setTab(chosen);
    trackTap({ button: chosen.button, screen: screenNames.PRODUCT_RECOMMENDATIONS });
  }

  return (
    <Page screen={screenNames.PRODUCT_RECOMMENDATIONS} pageTitle={text('RECOMMENDATIONS')} fallback="Store">
      <TopTabs
        tabs={TABS}
        selected={tab}
        renderLabel={({ title, countField }, isSelected) => (
          <>
            <TabLabel title={text(title)} isSelected={isSelected} />
            <OpenCount count={stats?.[countField] ?? 0} />
          </>
        )}
        onSelect={handleChangeType}
      >
        {tab.key === 'price' ? <PriceRecommendationList /> : <ProductRecommendationList />}
      </TopTabs>
    </Page>
  );
}

function OpenCount({ count }: { count: number }) {
  const badge = countBadge(count);
  if (!badge) return null;
  return (
    <View style={styles.badge}>
      <AppText size={count > 99 ? 'XXS' : 'SM'} weight="BOLD" color="WHITE" align="center">
        {badge}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    height: 24,
    minWidth: 24,
    justifyContent: 'center',
    paddingHorizontal: SPACERS[1],
    borderRadius: 12,
    backgroundColor: COLORS.RED,
  },
});
