import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { demoVideos } from '@/core/constants/demoVideos';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { CatalogueSyncNudge } from '@/ui/catalogueNudge/CatalogueSyncNudge';
import { Page } from '@/ui/Page';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { OffersVideoPicture } from '../drawings/OffersVideoPicture';
import { SearchBand } from '../header/SearchBand';
import { VideoBox } from '../header/VideoBox';
import { trackedOn } from '../trackedOn';
import { OutOfStockNudge } from './OutOfStockNudge';
import { ProductOfferTile } from './ProductOfferTile';

const screen = screenNames.PRODUCTS_AND_OFFERS_HOME;
const tracked = trackedOn(screen);
const PRODUCT_COLORS = { topColor: '#eabddd', bottomColor: COLORS.PINK };
const OFFER_COLORS = { topColor: COLORS.GREEN_LIGHT, bottomColor: COLORS.GREEN };

/** The tab that leads to the shop's products and offers. */
export function ProductOfferHomeScreen() {
  const navigator = useNavigator();
  const text = useText();
  const language = useMain((main) => main.language);
  const [showProductsOOS, setShowProductsOOS] = useState(true);
  const [showProductSyncNudge, setShowProductSyncNudge] = useState(true);
  const heading = text('PRODUCTS_AND_OFFERS');

  function openVideo() {
    navigator.navigate('YoutubeHelp', { videoId: demoVideos.offers.topMenu[language], heading });
  }

  return (
    <Page screen={screen} videoId={demoVideos.home.topMenu[language]} videoHeading={text('PRODUCTS')}>
      <SearchBand
        placeholder={text('SEARCH_MY_PRODUCTS')}
        onPress={tracked(buttonNames.PRODUCT_SEARCH, () => navigator.navigate('ProductSearch'))}
      />
      <ScrollView>
        <View style={styles.titleRow}>
          <AppText role="heading" aria-level={1} size="XXL" weight="BLACK" style={styles.title}>
            {heading}
          </AppText>
          <VideoBox heading={heading} onPress={openVideo}>
            <OffersVideoPicture />
          </VideoBox>
        </View>
        {showProductsOOS && <OutOfStockNudge closeButton onClose={() => setShowProductsOOS(false)} />}
        {showProductSyncNudge && (
          <CatalogueSyncNudge screen={screen} onClose={() => setShowProductSyncNudge(false)} />
        )}
        <View style={styles.tiles}>
          <ProductOfferTile
            {...PRODUCT_COLORS}
            svg="add_products"
            label={text('ADD_PRODUCTS')}
            onClick={tracked(buttonNames.SETUP_INVENTORY, () => navigator.navigate('SmartCatalogues'))}
          />
          <ProductOfferTile
            {...PRODUCT_COLORS}
            svg="view_my_products"
            label={text('VIEW_MY_PRODUCTS')}
            onClick={tracked(buttonNames.INVENTORY, () => navigator.navigate('ProductOverviews'))}
          />
          <ProductOfferTile
            {...OFFER_COLORS}
            svg="add_offers"
            label={text('ADD_OFFERS')}
            onClick={tracked(buttonNames.ADD_OFFER, () =>
              navigator.navigate('Offers', { addingOffer: true }),
            )}
          />
          <ProductOfferTile
            {...OFFER_COLORS}
            svg="view_my_offers"
            label={text('VIEW_MY_OFFERS')}
            onClick={tracked(buttonNames.OFFER_LIST, () =>
              navigator.navigate('Offers', { addingOffer: false }),
            )}
          />
        </View>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: SPACERS[4],
    paddingBottom: SPACERS[2],
  },
  title: { width: '50%' },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: SPACERS[4],
    padding: SPACERS[4],
    paddingTop: SPACERS[2],
  },
});
