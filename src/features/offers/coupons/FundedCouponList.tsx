import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { coupon as loadCoupons } from '@/core/api/offerApi';
import { errorToast } from '@/core/helpers/errorToast';
import { useRequest } from '@/core/hooks/useRequest';
import { useToday } from '@/core/hooks/useToday';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Spinner } from '@/ui/Spinner';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { NoOffersIcon } from '../drawings/NoOffersIcon';
import { SUPPORT_SPACE, useOfferStyles } from '../useOfferStyles';
import { FundedCouponCard } from './FundedCouponCard';

/** The coupons that the marketplace pays for. The retailer can only share them. */
export function FundedCouponList() {
  const text = useText();
  const { emptyPage } = useOfferStyles();
  const { data, hasFailed, isRefreshing, refresh, retry } = useRequest({
    // Loads again on each new day, since coupons end with theirs.
    query: useToday().toDateString(),
    load: (_, signal) => loadCoupons('GET', undefined, signal),
    onFailure: () => errorToast(),
  });

  if (hasFailed) {
    return (
      <View style={styles.failed}>
        <ErrorRetry showImage handleRetry={retry} />
      </View>
    );
  }
  if (!data) return <Spinner style={{ padding: SPACERS[6] }} />;
  if (data.results.length === 0) {
    return (
      <ScrollView contentContainerStyle={emptyPage}>
        <EmptyBlock words={text('COUPONS_EMPTY')} picture={<NoOffersIcon />} />
      </ScrollView>
    );
  }
  return (
    <FlatList
      data={data.results}
      keyExtractor={({ couponId }) => String(couponId)}
      renderItem={({ item }) => <FundedCouponCard coupon={item} />}
      contentContainerStyle={{ paddingBottom: SUPPORT_SPACE }}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
    />
  );
}

const styles = StyleSheet.create({
  // Keeps RETRY above the floating support button.
  failed: { flex: 1, paddingBottom: SUPPORT_SPACE, backgroundColor: COLORS.GREY_LIGHTER },
});
