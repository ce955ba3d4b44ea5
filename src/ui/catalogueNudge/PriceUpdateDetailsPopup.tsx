import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { demoVideos } from '@/core/constants/demoVideos';
import { useMain } from '@/core/state/hooks';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';
import { Bullets, CataloguePopup, PopupHeading, PopupVideo } from './CataloguePopup';
import { useCatalogueSteps } from './useCatalogueSteps';

const FIRST_ROWS = 5;
const HOW = 'How do we update prices?';

interface Props {
  closeLearningModal: () => void;
  screen: string;
}

/** Explains to a shop with automatic price updates what has changed and how the updates work. */
export function PriceUpdateDetailsPopup({ closeLearningModal, screen }: Props) {
  const { viewUpdatedPrices } = useCatalogueSteps(screen);
  const meta = useMain((main) => main.catalogueSyncMeta);
  const categories = meta?.categories ?? [];
  const [isCollapsed, setIsCollapsed] = useState(true);
  const shown = isCollapsed ? categories.slice(0, FIRST_ROWS) : categories;

  return (
    <CataloguePopup
      onClose={closeLearningModal}
      heading={`Prices updated in the last ${meta?.priceUpdateDays ?? 0} days:`}
      maxHeight={520}
      buttonText="VIEW UPDATED PRICES"
      buttonColor="GREEN"
      onPress={() => viewUpdatedPrices('Smart Catalogue update PopUp')}
    >
      <View style={styles.categories}>
        {shown.map(({ categoryCode, name, count }, index) => (
          <View key={categoryCode} style={[styles.category, index > 0 && styles.ruled]}>
            <AppText size="MD" color="GREY_DARK" style={styles.name}>
              {name}
            </AppText>
            <AppText size="MD" color="GREY_DARK">
              {count}
            </AppText>
          </View>
        ))}
        {categories.length > FIRST_ROWS && (
          <Touchable style={styles.toggle} onPress={() => setIsCollapsed(!isCollapsed)}>
            <AppText size="MD" weight="BLACK" color="GREEN_DARK_1" style={styles.underlined}>
              {isCollapsed ? 'View More' : 'View Less'}
            </AppText>
          </Touchable>
        )}
      </View>
      <PopupHeading text={HOW} />
      <Bullets
        lines={[
          'Kirovo team regularly monitors what are the prices of products in local markets of cities like Mumbai, Delhi, and Pune',
          'Based on your store location, our team updates the prices of products in your store catalogue',
        ]}
      />
      <PopupVideo videoId={demoVideos.catalogue.priceUpdate.en} heading={HOW} onClose={closeLearningModal} />
      <AppText size="MD" color="GREY_DARK">
        However, you can always review the prices and correct them if needed. To review prices updated by
        Kirovo team, click below.
      </AppText>
    </CataloguePopup>
  );
}

const styles = StyleSheet.create({
  categories: { marginTop: SPACERS[4], marginBottom: SPACERS[6] },
  category: { flexDirection: 'row', gap: SPACERS[2], paddingVertical: SPACERS[2] },
  ruled: { borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  name: { flex: 1 },
  toggle: { alignSelf: 'flex-start', marginTop: SPACERS[2] },
  underlined: { textDecorationLine: 'underline' },
});
