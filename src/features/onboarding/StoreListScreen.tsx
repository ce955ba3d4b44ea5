import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Shop } from '@/core/api/types/signIn';
import { errorToast } from '@/core/helpers/errorToast';
import { useOnFocus } from '@/core/hooks/focus';
import { openShop } from '@/core/navigation/openShop';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { switchShop } from '@/core/session/shopSession';
import { signOut } from '@/core/session/signOut';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { RadioMarkIcon } from '@/ui/drawings/RadioMarkIcon';
import { Page } from '@/ui/Page';
import { Spinner } from '@/ui/Spinner';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { NoShopToOpen } from './components/NoShopToOpen';
import { StartError } from './components/StartError';
import { WayOut } from './components/WaysOut';

const MARK_SIZE = 32;

/**
 * Lets the retailer choose a shop. With only one shop it opens that shop at once. Every control here needs
 * `isActivateStore`, so that the retailer can leave a delisted shop.
 */
export function StoreListScreen() {
  const navigator = useNavigator();
  const text = useText();
  const shops = useMain((main) => main.stores) ?? [];
  const profile = useMain((main) => main.profile);
  const englishTitle = useMain((main) => main.Strings?.SELECT_SHOP?.en);
  const [selectedStoreId, setSelectedStoreId] = useState(profile && String(profile.code));
  const [progress, setProgress] = useState<'none' | 'submitting' | 'failed'>('none');
  const [failures, setFailures] = useState(0);
  const [refusedCodes, setRefusedCodes] = useState<Shop['code'][]>([]);
  const page = useRef<AbortController>(null);
  const onlyShop = shops.length === 1 ? shops[0] : undefined;
  const isSubmitting = progress === 'submitting';

  async function selectStore(shop: Shop) {
    const signal = page.current?.signal;
    setProgress('submitting');
    const route = await switchShop(shop, signal);
    // Also if the retailer has just left: the pages that are open now belong to the last shop.
    if (route === 'Store' || route === 'UserDetails') return openShop(navigator, route);
    if (signal?.aborted) return setProgress('none');
    if (route === 'sign-in refused') return;
    setProgress('failed');
    setFailures((count) => count + 1);
    if (!route) return errorToast();
    if (route === 'not stored') return errorToast(text('PHONE_STORAGE_FULL'), false);
    setRefusedCodes((codes) => [...codes, shop.code]);
    if (!onlyShop) errorToast(text('SHOP_CANNOT_BE_OPENED'), false);
  }

  // A switch replaces all pages. It is cancelled when another page comes to the front, such as the order of a
  // notification, or it would close that page with the retailer's changes.
  useOnFocus(() => {
    const whileInFront = new AbortController();
    page.current = whileInFront;
    if (onlyShop) void selectStore(onlyShop);
    return () => whileInFront.abort();
  });

  function press(shop: Shop) {
    if (isSubmitting) return;
    setSelectedStoreId(String(shop.code));
    if (!profile) void selectStore(shop);
  }

  function submit() {
    const marked = shops.find(({ code }) => String(code) === selectedStoreId);
    if (marked) void selectStore(marked);
    trackTap({ button: buttonNames.SELECT_STORE, screen: screenNames.STORE_LIST });
  }

  if (shops.every(({ code }) => refusedCodes.includes(code))) return <NoShopToOpen />;
  if (onlyShop) {
    if (progress === 'failed')
      return <StartError retry={() => selectStore(onlyShop)} hasRetried={failures > 1} />;
    return <Spinner style={styles.loading} />;
  }
  return (
    <Page
      screen={screenNames.STORE_LIST}
      // Until a shop is chosen, this title is English in every language.
      pageTitle={profile ? text('SWITCH_SHOP') : englishTitle}
      fallback={profile ? 'Account' : 'exit'}
      isAccountPage={!profile}
      isActivateStore={profile?.isDelistedStore}
    >
      <ScrollView role={profile ? 'radiogroup' : 'list'} style={styles.list}>
        {shops.map((shop, index) => (
          <ShopRow
            key={shop.code}
            shop={shop}
            isFirst={index === 0}
            isChoice={profile !== null}
            isMarked={String(shop.code) === selectedStoreId}
            isSubmitting={isSubmitting}
            onPress={() => press(shop)}
          />
        ))}
      </ScrollView>
      {!profile && failures > 0 && <WayOut label={text('LOGOUT')} onPress={() => void signOut()} />}
      {profile && (
        <View style={styles.bar}>
          <Button
            isActivateStore
            label={text('SWITCH_SHOP')}
            color="BLUE"
            isBusy={isSubmitting}
            disabled={selectedStoreId === String(profile.code)}
            onPress={submit}
          />
        </View>
      )}
    </Page>
  );
}

interface RowProps {
  shop: Shop;
  isFirst: boolean;
  /** Whether a press only marks the shop. Otherwise it opens the shop at once. */
  isChoice: boolean;
  isMarked: boolean;
  isSubmitting: boolean;
  onPress: () => void;
}

function ShopRow({ shop, isFirst, isChoice, isMarked, isSubmitting, onPress }: RowProps) {
  return (
    <Touchable
      isActivateStore
      role={isChoice ? 'radio' : 'button'}
      aria-checked={isChoice ? isMarked : undefined}
      style={[styles.row, !isFirst && styles.ruled]}
      onPress={onPress}
    >
      <View style={styles.words}>
        <AppText weight="BOLD">{shop.store_name || '--'}</AppText>
        <AppText size="SM" color="BLACK_LIGHTER">
          {shop.address?.street_address}
        </AppText>
      </View>
      {isMarked && isSubmitting ? (
        <Spinner size={MARK_SIZE} />
      ) : (
        <RadioMarkIcon
          width={MARK_SIZE}
          height={MARK_SIZE}
          selected={isMarked}
          ringColor={COLORS.GREY_LIGHT}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, backgroundColor: COLORS.WHITE },
  list: { flex: 1, paddingHorizontal: SPACERS[4] },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[4], paddingVertical: SPACERS[4] },
  ruled: { borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  words: { flex: 1 },
  bar: { padding: SPACERS[4], borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
});
