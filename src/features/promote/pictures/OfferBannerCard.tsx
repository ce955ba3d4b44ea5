import { StyleSheet, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import type { OfferCard } from '@/core/api/types/offers';
import { AppImage } from '@/ui/AppImage';
import { COLORS } from '@/ui/theme';
import { ShopFooter } from './ShopFooter';

interface Props {
  profile: Profile | null;
  offerBanner: Pick<OfferCard, 'banner_image_url' | 'storeColorInfo'> & { url?: string };
}

/** A daily card of the marketplace with the shop's name on it. It is as wide as its container. */
export function OfferBannerCard({ profile, offerBanner }: Props) {
  const picture = offerBanner.url || offerBanner.banner_image_url;
  return (
    <View style={styles.card}>
      {picture && <AppImage source={picture} label="" style={StyleSheet.absoluteFill} />}
      <ShopFooter profile={profile} colors={offerBanner.storeColorInfo} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    height: 375,
    overflow: 'hidden',
    borderTopWidth: 1,
    borderColor: COLORS.WHITE,
    backgroundColor: COLORS.BLACK_LIGHTER,
  },
});
