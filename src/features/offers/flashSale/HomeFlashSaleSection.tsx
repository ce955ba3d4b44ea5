import { StyleSheet, View } from 'react-native';
import { demoVideos } from '@/core/constants/demoVideos';
import { useNavigator } from '@/core/navigation/routes';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { FlashSalePicture } from '@/ui/drawings/FlashSalePicture';
import { SectionHeader } from '@/ui/SectionHeader';
import { SeeAllButton } from '@/ui/SeeAllButton';
import { useStoreHomeStyles } from '@/ui/styles/useStoreHomeStyles';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { CardRow } from '../home/CardRow';
import { FlashSaleProduct } from './FlashSaleProduct';
import { FlashSaleTimer } from './FlashSaleTimer';
import { storeFields } from './flashSaleEvents';
import { useFlashSaleShare } from './useFlashSaleShare';

/** The products that the marketplace sells cheaper for a while, on the shop's home. */
export function HomeFlashSaleSection() {
  const text = useText();
  const navigator = useNavigator();
  const looks = useStoreHomeStyles();
  const language = useMain((main) => main.language);
  const store = useMain((main) => main.profile) ?? {};
  const flashSale = useMain((main) => main.flashSale);
  const { share, shareOnWhatsApp, sheet } = useFlashSaleShare('home');

  function seeAll() {
    navigator.navigate('FlashSale');
    logButtonClick({
      button: buttonNames.FLASH_SALE_LIST,
      screen: screenNames.MY_SHOP,
      ...storeFields(store),
    });
  }

  if (!flashSale?.count) return null;
  const { count, results } = flashSale;
  return (
    <View style={styles.section}>
      <SectionHeader
        title={text('FLASH_SALE')}
        subtitle={`${count} ${text(count > 1 ? 'OFFERS' : 'OFFER')}`}
        helpVideo={{ videoId: demoVideos.home.flashSaleOffers[language], Picture: FlashSalePicture }}
      />
      <CardRow
        cards={results}
        idOf={(item) => item.appExId}
        renderCard={(item) => (
          <>
            <View style={[looks.flashSaleYellowBg, styles.strip]}>
              <FlashSaleTimer expiryDate={item.expiryDate} />
            </View>
            <FlashSaleProduct item={item} />
          </>
        )}
        onPress={share}
        onShare={share}
        onShareOnWhatsApp={shareOnWhatsApp}
      />
      <View style={styles.foot}>{count > 1 && <SeeAllButton onPress={seeAll} />}</View>
      {sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { backgroundColor: COLORS.WHITE },
  strip: { alignItems: 'center' },
  foot: { paddingVertical: SPACERS[4] },
});
