import { StyleSheet } from 'react-native';
import type { HomeBanner } from '@/core/api/types/home';
import { tryUrl } from '@/core/helpers/openUrl';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppImage } from '@/ui/AppImage';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** A banner of the home. Most banners link to a page. */
export function HomeBannerItem({ item }: { item: HomeBanner }) {
  const text = useText();
  const { banner_image_url, banner_type, deep_link } = item;

  function open() {
    // The link may name a page that this version of the app doesn't have. Then nothing opens.
    void tryUrl(deep_link);
    trackTap({
      button: buttonNames.BANNER_DEEP_LINK,
      screen: screenNames.MY_SHOP,
      banner_type,
      bannerDeepLink: deep_link,
    });
  }

  return (
    <Touchable
      isPicture
      role={deep_link ? 'button' : 'img'}
      aria-label={text('BANNER')}
      disabled={!deep_link}
      style={styles.banner}
      onPress={open}
    >
      <AppImage source={banner_image_url} label="" style={StyleSheet.absoluteFill} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { aspectRatio: 3, marginHorizontal: SPACERS[2], overflow: 'hidden', borderRadius: 8 },
});
