import { StyleSheet, View } from 'react-native';
import { usePosterWidth } from '@/ui/share/usePosterWidth';
import { COLORS, SPACERS } from '@/ui/theme';
import { FreeGiftForYou } from '../drawings/FreeGiftHeading';
import { ProductBackdrop } from '../drawings/ProductBackdrop';
import { RoundOfferIcon } from '../drawings/RoundOfferIcon';
import { useOfferStyles } from '../useOfferStyles';
import {
  comboFigures,
  type PosterProps,
  PosterText,
  Price,
  ProductPair,
  ProductPicture,
  shopName,
  spendLine,
} from './posterParts';

const LAYOUTS = { BOGO_OFFER: Combo, VALUE_OFFER: Discount, SPEND_OFFER: FreeGift };

/** The strip that goes with the push message about an offer. */
export function OfferPushCard(poster: PosterProps) {
  const looks = useOfferStyles();
  const Layout = LAYOUTS[poster.offerType];
  if (!Layout) return <View />;

  return (
    <View style={[looks.poster, styles.card, poster.offerType !== 'SPEND_OFFER' && styles.framed]}>
      <Layout {...poster} />
    </View>
  );
}

const usePriceRoom = () => usePosterWidth() * 0.35 - SPACERS[2];

function Combo(poster: PosterProps) {
  const { struck } = useOfferStyles();
  const room = usePriceRoom();
  const { total, saving, hasSaving } = comboFigures(poster);
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <View style={styles.comboPrice}>
          <Price amount={poster.offerPrice} size="BIG" room={room} />
          {hasSaving && <PosterText>{`SAVE ₹${saving}`}</PosterText>}
        </View>
        <View style={styles.comboMrp}>
          <PosterText color="GREEN_DARK" style={hasSaving && struck}>
            {hasSaving ? `MRP ₹${total}` : 'OUR COMBO PRICE'}
          </PosterText>
        </View>
      </View>
      <View style={styles.right}>
        <ProductPair poster={poster} pictureSize={90} plusSize={40} textSize="SM" />
        <View style={styles.comboShop}>
          <PosterText size="SM" color="GREEN_DARK" numberOfLines={2}>
            {shopName(poster)}
          </PosterText>
        </View>
      </View>
    </View>
  );
}

function Discount(poster: PosterProps) {
  const room = usePriceRoom();
  return (
    <>
      <View style={styles.band}>
        <PosterText>FLAT DISCOUNT</PosterText>
      </View>
      <View style={styles.row}>
        <View style={styles.left}>
          <Price amount={poster.discountAmount} size="BIG" color="BLUE" room={room} />
          <PosterText size="SM" color="BLUE">
            ON YOUR ORDER
          </PosterText>
        </View>
        <View style={[styles.right, styles.terms]}>
          <View style={styles.spend}>
            <PosterText size="LG">{spendLine(poster)}</PosterText>
          </View>
          <View style={styles.shop}>
            <PosterText size="SM" numberOfLines={2}>
              {shopName(poster)}
            </PosterText>
          </View>
        </View>
        <View style={styles.seal}>
          <RoundOfferIcon size={64} />
        </View>
      </View>
    </>
  );
}

function FreeGift(poster: PosterProps) {
  return (
    <View style={styles.row}>
      <View style={[styles.left, styles.gift]}>
        <ProductBackdrop />
        <ProductPicture source={poster.imageUrl1} size={140} />
        <PosterText size="SM" color="BLACK_72" numberOfLines={3}>
          {poster.primaryProduct?.displayName?.toUpperCase()}
        </PosterText>
      </View>
      <View style={[styles.right, styles.giftTerms]}>
        <FreeGiftForYou />
        <PosterText size="LG">{spendLine(poster)}</PosterText>
        <PosterText size="SM" numberOfLines={2}>
          {shopName(poster)}
        </PosterText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { height: 200 },
  framed: { borderWidth: 1, borderColor: COLORS.GREY_LIGHT },
  row: { flex: 1, flexDirection: 'row' },
  left: { width: '35%', justifyContent: 'center' },
  right: { width: '65%' },

  comboPrice: { height: '60%', justifyContent: 'center', backgroundColor: COLORS.GREEN_DARK },
  comboMrp: { height: '40%', justifyContent: 'center', borderRightWidth: 1, borderColor: COLORS.GREEN_DARK },
  comboShop: {
    minHeight: '15%',
    justifyContent: 'center',
    paddingHorizontal: SPACERS[4],
    paddingBottom: SPACERS[1],
  },

  band: { height: 54, justifyContent: 'center', backgroundColor: COLORS.BLUE },
  terms: { paddingVertical: SPACERS[4], paddingHorizontal: SPACERS[2], backgroundColor: COLORS.PINK },
  spend: { height: '70%', justifyContent: 'center' },
  shop: { height: '30%', justifyContent: 'center' },
  seal: { position: 'absolute', top: -32, left: 30 },

  gift: { alignItems: 'center', paddingHorizontal: SPACERS[2] },
  giftTerms: { justifyContent: 'space-evenly', paddingHorizontal: SPACERS[2], backgroundColor: COLORS.BLUE },
});
