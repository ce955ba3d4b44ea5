import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { StoreProduct } from '@/core/api/types/catalogue';
import { loadFresh } from '@/core/catalogue/loadFresh';
import { within } from '@/core/helpers/within';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { useShop } from '@/core/session/shop';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { Spinner } from '@/ui/Spinner';
import * as shareTemplates from '@/ui/share/shareTemplates';
import { useShare } from '@/ui/share/useShare';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { ProductShareCard } from './ProductShareCard';

const CAMPAIGN = 'utm_source=B2B_App&utm_medium=homepage&utm_campaign=share_products';
/** How long a share waits for the product as it is now. After that it tells the price that the list shows. */
const PATIENCE_MS = 3000;

/**
 * Shares a picture of the product with a link to buy it. Most buttons are never pressed, so the share sheet is
 * rendered only after a press.
 */
export function ShareProductButton({ product, disabled }: { product: StoreProduct; disabled: boolean }) {
  const shop = useShop();
  const text = useText();
  const profile = useMain((main) => main.profile);
  const { share, isPreparing, sheet } = useShare();
  const [wasPressed, setWasPressed] = useState(false);

  function shareProduct() {
    trackTap({
      button: buttonNames.SHARE_ON_SOCIAL_MEDIA,
      screen: screenNames.PRODUCTS,
      productId: product.id,
      productName: product.displayName,
      shareType: 'Sharing Product',
    });
    setWasPressed(true);
    void share(async () => {
      // Another phone may have changed the price, which customers would be told wrongly.
      const shared = (await within(PATIENCE_MS, loadFresh(shop, product))) ?? product;
      return {
        message: shareTemplates.product(shared, profile ?? {}, CAMPAIGN).message,
        preview: shareTemplates.productPreviewDesc(shared, profile ?? {}).message,
        card: <ProductShareCard product={shared} />,
      };
    });
  }

  return (
    <>
      <Touchable
        disabled={disabled || isPreparing}
        style={[styles.button, disabled && styles.pale]}
        onPress={shareProduct}
      >
        {isPreparing ? <Spinner size={16} /> : <ShareIcon width={16} height={16} color={COLORS.BLUE} />}
        <AppText size="SM" weight="BOLD" color="BLUE">
          {text('SHARE')}
        </AppText>
      </Touchable>
      {wasPressed && sheet}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[1],
    minHeight: 44,
    minWidth: 44,
    marginLeft: 'auto',
  },
  pale: { opacity: 0.35 },
});
