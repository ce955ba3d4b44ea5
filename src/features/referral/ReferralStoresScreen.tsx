/*
 * Loads the referrals of the current shop and shows them as a numbered table. The shop id comes
 * from the profile in the main state, and `useRequest` turns it into one of the states loading,
 * failed or ready, which decides what stands under the page title. The heading and the items are
 * both drawn by `Row`, so their columns line up.
 */
import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { storeReferral } from '@/core/api/accountApi';
import type { ShopReferral } from '@/core/api/types/referral';
import { formatNumber } from '@/core/helpers/numbers';
import { useRequest } from '@/core/hooks/useRequest';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { Spinner } from '@/ui/Spinner';
import { COLORS, type ColorName, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/**
 * The keys must equal the server's status texts exactly. `Row` draws a text that isn't among them
 * in black.
 */
const STATUS_COLORS = new Map<ShopReferral['status'], ColorName>([
  ['Rejected', 'RED'],
  ['Done', 'GREEN_DARK_1'],
  ['Waiting', 'BLUE'],
]);

/** The shops that the retailer has referred, each with its status. */
export function ReferralStoresScreen() {
  const text = useText();
  const shopId = useMain((main) => main.profile?.code);
  // Until the profile has a code the query is null, so that no object with a missing shop id is
  // passed on.
  const { state, retry } = useRequest({
    query: shopId ? { shopId } : null,
    load: (query) => storeReferral('GET', query),
  });

  // When the count is 0, neither the heading nor the list is drawn. The position comes from the
  // index and not from the referral's id: index 0 with id 9 becomes `formatNumber(1)`, shown as
  // 01.
  return (
    <Page screen="Referral Status" pageTitle={text('REFERRAL_STATUS')}>
      {state.kind === 'loading' && <Spinner color="BLUE_DARK" style={styles.spinner} />}
      {state.kind === 'failed' && <ErrorRetry showImage handleRetry={retry} />}
      {state.kind === 'ready' && state.data.count > 0 && (
        <>
          <View style={styles.titles}>
            <Row position="#" shopName={text('SHOP_NAME')} status={text('STATUS')} />
          </View>
          <FlashList
            data={state.data.results}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item, index }) => (
              <Row position={formatNumber(index + 1)} shopName={item.shopName} status={item.status} />
            )}
          />
        </>
      )}
    </Page>
  );
}

/**
 * Also used for the heading, where `status` is a translated word and normally gets the black
 * fallback. An item with the status Done gets GREEN_DARK_1.
 */
function Row({ position, shopName, status }: Omit<ShopReferral, 'id'> & { position: string }) {
  return (
    <View style={styles.row}>
      <AppText weight="BOLD" style={styles.position}>
        {position}
      </AppText>
      <AppText weight="BOLD" numberOfLines={1} style={styles.name}>
        {shopName}
      </AppText>
      <AppText weight="BOLD" color={STATUS_COLORS.get(status) ?? 'BLACK'}>
        {status}
      </AppText>
    </View>
  );
}

/**
 * The minimum width of the position and the flexible name keep the columns in place for short and
 * long numbers. A long shop name is cut to one line instead of pushing the status out.
 */
const styles = StyleSheet.create({
  spinner: { margin: SPACERS[4] },
  titles: { backgroundColor: COLORS.GREY_LIGHT },
  row: {
    flexDirection: 'row',
    gap: SPACERS[2],
    padding: SPACERS[4],
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },
  position: { minWidth: 28 },
  name: { flex: 1 },
});
