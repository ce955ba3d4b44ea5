import { StyleSheet, View } from 'react-native';
import type { BrandOffer } from '@/core/api/types/marketplace';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useMarketplace } from '@/core/state/hooks';
import { cartOfferActions } from '@/core/state/marketplace';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { CloseIcon } from '@/ui/drawings/CloseIcon';
import { Group } from '@/ui/Group';
import { Spinner } from '@/ui/Spinner';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useCartRequests } from './useCartRequests';

interface Props {
  offer: BrandOffer;
  /** Hides the button, since the offers of a placed order are final. */
  isOrderPage?: boolean;
  onSuccessCallback?: () => void;
}

/** An offer of the brand, with a button that applies it to the cart or removes it. */
export function BrandOfferCard({ offer, isOrderPage = false, onSuccessCallback }: Props) {
  const text = useText();
  const styles = useBrandOfferCardStyles();
  const { changeCart } = useCartRequests();
  const tellFailure = useFailureToast(offer.name);
  const { running, runAlone } = useOneAtATime<'offer'>();
  const isChanging = useMarketplace((marketplace) => marketplace.requestsProcessing.CART_OFFER_REQUEST);
  const isApplied = offer.isApplied === true;

  async function change() {
    const outcome = await changeCart(
      (onSuccess, onFailure) =>
        cartOfferActions.patchRequest(onSuccess, onFailure, isApplied ? 'DELETE' : 'ADD', {
          offerId: offer.id,
        }),
      ({ availableOffers }) =>
        availableOffers?.some((each) => each.id === offer.id && Boolean(each.isApplied) !== isApplied) ===
        true,
    );
    if (outcome.ok) onSuccessCallback?.();
    else tellFailure(outcome.told.errorMsg);
  }

  return (
    <Group name={offer.name} style={[styles.card, isApplied && styles.applied]}>
      <AppImage source={offer.image} label="" style={styles.picture} />
      <View style={styles.words}>
        <AppText size="MD" weight="BLACK" color="GREEN_DARK_1" numberOfLines={2}>
          {offer.name}
        </AppText>
        {isApplied && (
          <AppText size="SM" weight="BOLD" color="BLACK_LIGHTER">
            {text('BRAND_OFFER_APPLIED')}
          </AppText>
        )}
      </View>
      {!isOrderPage && (
        <Touchable
          aria-label={text(isApplied ? 'REMOVE' : 'APPLY')}
          disabled={running !== null || isChanging}
          style={styles.action}
          onPress={() => runAlone('offer', change)}
        >
          {running !== null && <Spinner size={20} />}
          {running === null && isApplied && <CloseIcon />}
          {running === null && !isApplied && (
            <AppText size="MD" weight="BLACK" color="PINK">
              {text('APPLY').toUpperCase()}
            </AppText>
          )}
        </Touchable>
      )}
    </Group>
  );
}

const looks = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: SPACERS[4],
    borderColor: COLORS.GREY,
    backgroundColor: COLORS.WHITE,
  },
  applied: { borderColor: COLORS.GREEN },
  picture: { alignSelf: 'stretch', width: 64, minHeight: 64 },
  words: { flex: 1, padding: SPACERS[2] },
  action: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 64,
    paddingHorizontal: SPACERS[2],
  },
});
const useBrandOfferCardStyles = () => looks;
