import { useState } from 'react';
import { ScrollView } from 'react-native';
import { getCoupons, getKirovoOfferDetails } from '@/core/api/analyticsApi';
import { audioFiles } from '@/core/constants/audioFiles';
import { useRequest } from '@/core/hooks/useRequest';
import { engagementEvents } from '@/core/services/eventNames';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { useText } from '@/ui/useText';
import { AnalyticsCard } from '../common/AnalyticsCard';
import { DetailPage } from '../common/DetailPage';
import { FoldedRows } from '../common/FoldedRows';
import { MetricTiles } from '../common/MetricTiles';
import { ShareShopLinkButton } from '../common/ShareShopLinkButton';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';
import { useRange } from '../common/useRange';
import { Speaker } from '../narration/Speaker';
import { useNarrator } from '../narration/useNarrator';
import { COUPON_SECTION, CouponPerformanceRow } from './CouponPerformanceRow';

/** The results of the offers that the marketplace pays for. Coupons that can't be loaded are left out. */
export function AnalyticsKirovoOfferDetailsScreen() {
  const styles = useAnalyticsStyles();
  const text = useText();
  const track = useAnalyticsEvents();
  const narrator = useNarrator(audioFiles.analytics.kirovoOffers);
  const query = useRange();
  const offerDetails = useRequest({
    query,
    load: (range, signal) => getKirovoOfferDetails('GET', range, signal),
  });
  const coupons = useRequest({ query, load: (range, signal) => getCoupons('GET', range, signal) });
  const [expand, setExpand] = useState(false);
  const { overallContribution: overall, kirovoCoupon, flashSale, scratchCard } = offerDetails.data ?? {};

  function handleLoad(loadOfferDetails: () => void) {
    narrator.stop();
    loadOfferDetails();
    coupons.reload();
  }

  function toggleExpand() {
    setExpand(!expand);
    track(engagementEvents.ANALYTICS_SHARE_SHOP_LINK_CLICKED, {
      SectionName: COUPON_SECTION,
      CTA_Clicked: expand ? 'View Less' : 'View More',
    });
  }

  const savings = { key: 'savings', label: text('TOTAL_CUSTOMER_SAVINGS'), type: 'CURRENCY' } as const;
  const redeemed = { key: 'redeemed', label: text('TOTAL_COUPONS_REDEEMED') };

  return (
    <DetailPage
      title={text('KIROVO_OFFERS')}
      screen="Kirovo Offers"
      isLoading={offerDetails.state.kind === 'loading'}
      hasFailed={offerDetails.hasFailed}
      onRetry={() => handleLoad(offerDetails.retry)}
    >
      <ScrollView
        contentContainerStyle={styles.blocks}
        refreshControl={
          <PullToRefresh
            refreshing={offerDetails.isRefreshing}
            onRefresh={() => handleLoad(offerDetails.refresh)}
          />
        }
      >
        <AnalyticsCard title={text('OVERALL_CONTRIBUTION')}>
          <MetricTiles
            data={[
              {
                key: 'customers',
                label: text('CUSTOMERS_USING_OFFERS'),
                value: overall?.customerUsingOffers,
              },
              {
                ...savings,
                label: text('CUSTOMERS_SAVINGS_DUE_TO_OFFERS'),
                value: overall?.savingDueToOffers,
              },
            ]}
          />
        </AnalyticsCard>

        <AnalyticsCard
          title={text('KIROVO_COUPON')}
          speaker={
            <Speaker audioPlayed="Kirovo Coupons" playAudio={() => narrator.handleAudio('kirovoCoupons')} />
          }
          subheading={text('KIROVO_COUPON_SUBHEADING')}
          subheadingSize="MD"
        >
          <MetricTiles
            data={[
              {
                key: 'sales',
                label: text('TOTAL_SALES_DUE_TO_OFFERS'),
                value: kirovoCoupon?.sales,
                type: 'CURRENCY',
              },
              { ...savings, value: kirovoCoupon?.savings },
              { ...redeemed, value: kirovoCoupon?.noOfCouponsRedeemed },
            ]}
          />
          <FoldedRows isExpanded={expand} onToggle={toggleExpand} turnsChevron={false}>
            {(coupons.data?.results ?? []).map((coupon) => (
              <CouponPerformanceRow key={coupon.couponId} coupon={coupon} />
            ))}
          </FoldedRows>
        </AnalyticsCard>

        <AnalyticsCard
          title={text('FLASH_SALES')}
          speaker={<Speaker audioPlayed="FlashSales" playAudio={() => narrator.handleAudio('flashSales')} />}
          subheading={text('FLASH_SALES_SUBHEADING')}
        >
          <MetricTiles
            data={[
              { ...savings, value: flashSale?.savings },
              { ...redeemed, value: flashSale?.totalRedemptions },
              {
                key: 'customers',
                label: text('TOTAL_CUSTOMERS_DUE_TO_OFFERS'),
                value: flashSale?.customerCount,
              },
            ]}
          />
          <ShareShopLinkButton label={text('SHARE_SHOP_LINK')} sectionName="FlashSales" />
        </AnalyticsCard>

        <AnalyticsCard
          title={text('SCRATCH_CARDS')}
          speaker={
            <Speaker audioPlayed="Scratch Cards" playAudio={() => narrator.handleAudio('scratchCards')} />
          }
          subheading={text('SCRATCH_CARDS_SUBHEADING')}
        >
          <MetricTiles
            data={[
              {
                key: 'customers',
                label: text('CUSTOMERS_USED_SCRATCHED_CARDS'),
                value: scratchCard?.customerCount,
              },
              { ...savings, value: scratchCard?.savings },
            ]}
          />
          <ShareShopLinkButton label={text('SHARE_SHOP_LINK')} sectionName="Scratch Cards" />
        </AnalyticsCard>
      </ScrollView>
    </DetailPage>
  );
}
