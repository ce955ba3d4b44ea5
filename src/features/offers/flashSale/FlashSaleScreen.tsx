import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FlashSaleItem } from '@/core/api/types/offers';
import { useFlashSaleLoad } from '@/core/hooks/useFlashSaleLoad';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { DeleteIcon } from '@/ui/drawings/DeleteIcon';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Spinner } from '@/ui/Spinner';
import { ShareActionBar } from '@/ui/share/ShareActionBar';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { useStoreHomeStyles } from '@/ui/styles/useStoreHomeStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { FlashSaleProduct } from './FlashSaleProduct';
import { FlashSaleTimer } from './FlashSaleTimer';
import { places, saleFields } from './flashSaleEvents';
import { useFlashSaleRemoval } from './useFlashSaleRemoval';
import { useFlashSaleShare } from './useFlashSaleShare';

/** All products of the shop that are in the flash sale. */
export function FlashSaleScreen() {
  const text = useText();
  const { flashSaleYellowBg } = useStoreHomeStyles();
  const store = useMain((main) => main.profile) ?? {};
  const flashSale = useMain((main) => main.flashSale);
  const hasFailed = useMain((main) => main.requestsFailure.FLASHSALE_LOAD_REQUEST);
  const load = useFlashSaleLoad();
  const removal = useFlashSaleRemoval();
  const { share, shareOnWhatsApp, sheet } = useFlashSaleShare('list');
  const [isPulled, setIsPulled] = useState(false);

  const open = useEffectEvent(load);
  useEffect(() => {
    void open();
  }, []);

  async function pull() {
    setIsPulled(true);
    await load();
    setIsPulled(false);
  }

  function askToDelete(item: FlashSaleItem) {
    logButtonClick({
      button: buttonNames.DELETE_OFFER,
      ...places.list,
      ...saleFields(item, store),
      Toggle: 'Off',
    });
    removal.ask(item);
  }

  return (
    <Page ground="GREY_LIGHTER" screen={screenNames.FLASH_SALE} pageTitle={text('FLASH_SALE')}>
      {flashSale && (
        <FlashList
          data={flashSale.results}
          keyExtractor={(item) => String(item.appExId)}
          renderItem={({ item }) => (
            // The key keeps a press to its product when an answer removes the row under the finger.
            <View key={item.appExId} style={styles.card}>
              <View style={[flashSaleYellowBg, styles.strip]}>
                <FlashSaleTimer expiryDate={item.expiryDate} />
                <Touchable style={styles.delete} onPress={() => askToDelete(item)}>
                  <DeleteIcon width={16} height={16} color={COLORS.RED} />
                  <AppText size="SM" weight="BLACK" color="RED">
                    {text('DELETE').toUpperCase()}
                  </AppText>
                </Touchable>
              </View>
              <FlashSaleProduct item={item} />
              <ShareActionBar
                onShareCTAClick={() => share(item)}
                onWhatsappCTAClick={() => shareOnWhatsApp(item)}
              />
            </View>
          )}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
          refreshControl={<PullToRefresh refreshing={isPulled} onRefresh={pull} />}
        />
      )}
      {!flashSale && hasFailed && <ErrorRetry showImage handleRetry={load} />}
      {!flashSale && !hasFailed && <Spinner color="BLUE_DARK" style={styles.loading} />}
      <NoticeDialog
        show={removal.isAsking}
        heading={text('ARE_YOU_SURE')}
        onClose={removal.cancel}
        buttons={[
          { label: text('GO_BACK'), onPress: removal.cancel },
          {
            label: text('DELETE_FLASH_SALE'),
            color: 'RED',
            disabled: removal.busy,
            onPress: removal.confirm,
          },
        ]}
      >
        {text('DELETE_FLASH_SALE_DESC')}
      </NoticeDialog>
      {sheet}
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { padding: SPACERS[4] },
  loading: { marginTop: SPACERS[10] },
  card: { marginBottom: SPACERS[4], overflow: 'hidden', borderRadius: 8, backgroundColor: COLORS.WHITE },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACERS[4],
    paddingVertical: 0,
  },
  delete: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[1], minHeight: 44 },
});
