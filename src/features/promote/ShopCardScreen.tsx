import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import type { OfferCard } from '@/core/api/types/offers';
import { useMain } from '@/core/state/hooks';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Spinner } from '@/ui/Spinner';
import { offerBanner, offerBannerPreview } from '@/ui/share/shareTemplates';
import { useShare } from '@/ui/share/useShare';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { CardSharePage } from './components/CardSharePage';
import { DailyCard } from './components/DailyCard';
import { shareUtmParams } from './shareUtmParams';
import { useDailyCards } from './useDailyCards';

/** All daily cards, to share with customers. */
export function ShopCardScreen() {
  const profile = useMain((main) => main.profile);
  const text = useText();
  const { cards, status, handleLoad, handleRefresh } = useDailyCards();
  const sharing = useShare();

  function shareCard(card: OfferCard, url: string) {
    const params = [card.text, profile ?? {}, shareUtmParams.SHARE_CARDS_PAGE] as const;
    void sharing.share({
      message: offerBanner(...params).message,
      picture: url,
      preview: offerBannerPreview(...params).message,
    });
  }

  return (
    <CardSharePage title={text('DAILY_SHARE_CARDS')} sheet={sharing.sheet}>
      {cards.length === 0 && status === 'failed' ? (
        <ErrorRetry showImage handleRetry={handleLoad} />
      ) : (
        <FlashList
          data={cards}
          keyExtractor={({ uid }) => uid}
          refreshControl={<PullToRefresh refreshing={status === 'refreshing'} onRefresh={handleRefresh} />}
          ListEmptyComponent={
            status === 'loading' ? (
              <Spinner color="BLUE_DARK" style={styles.loading} />
            ) : (
              <EmptyBlock words={text('NO_DATA_FOUND')} />
            )
          }
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <View style={styles.row}>
              {/* FlashList reuses a row for another card: without a key it would keep the old card's loading state. */}
              <DailyCard
                key={item.uid}
                card={item}
                page="list"
                onCaptured={(picture) => shareCard(item, picture)}
              />
            </View>
          )}
        />
      )}
    </CardSharePage>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  loading: { padding: SPACERS[6] },
  row: { marginBottom: SPACERS[2], paddingBottom: SPACERS[4], backgroundColor: COLORS.WHITE },
});
