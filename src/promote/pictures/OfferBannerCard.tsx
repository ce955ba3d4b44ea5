import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { Watch } from '@/core/hooks/useCardShare';
import type { OfferCard, Profile } from '@/core/state/types';
import { COLORS } from '@/ui/theme';
import { ShopFooter } from './ShopFooter';

interface Props {
  profile: Profile | null;
  offerBanner: Pick<OfferCard, 'banner_image_url' | 'storeColorInfo'> & { url?: string };
  watch?: Watch;
}

/** A daily card of the marketplace with the shop's name on it. It is as wide as its container. */
export function OfferBannerCard({ profile, offerBanner, watch }: Props) {
  const picture = offerBanner.url || offerBanner.banner_image_url;
  return (
    <View style={styles.card}>
      {picture && (
        <Image source={picture} contentFit="cover" style={StyleSheet.absoluteFill} {...watch?.(picture)} />
      )}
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
