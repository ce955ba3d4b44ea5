import { StyleSheet, View } from 'react-native';
import { KirovoLogo } from '@/ui/drawings/KirovoLogo';
import { COLORS, SPACERS } from '@/ui/theme';
import { FreeGiftTag } from '../drawings/FreeGiftHeading';
import { ProductBackdrop } from '../drawings/ProductBackdrop';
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

/** The picture of an offer that the retailer sends to customers. */
export function OfferShareCard(poster: PosterProps) {
  const looks = useOfferStyles();
  const { offerType } = poster;
  const Layout = LAYOUTS[offerType];
  if (!Layout) return <View />;

  return (
    <View style={looks.poster}>
      <Layout {...poster} />
      <View style={[styles.footer, offerType === 'BOGO_OFFER' && styles.ruled]}>
        <View style={styles.logo}>
          <KirovoLogo width={80} height={60} firstColor={COLORS.BLUE} secondColor={COLORS.WHITE} />
        </View>
        <PosterText
          color={offerType === 'VALUE_OFFER' ? 'BLUE' : 'GREEN_DARK'}
          align="right"
          numberOfLines={2}
          style={styles.shop}
        >
          {shopName(poster)}
        </PosterText>
      </View>
    </View>
  );
}

function Combo(poster: PosterProps) {
  const { struck } = useOfferStyles();
  const { total, saving, hasSaving } = comboFigures(poster);
  return (
    <>
      <View style={styles.priceBand}>
        {hasSaving ? (
          <View style={[styles.priceBox, styles.wideBox]}>
            <View style={styles.priceColumn}>
              <PosterText weight="BOLD" style={styles.caption}>
                OUR COMBO PRICE
              </PosterText>
              <Price amount={poster.offerPrice} size="XBIG" room={172} style={styles.figure} />
            </View>
            <View style={styles.savingColumn}>
              <PosterText weight="BOLD" style={styles.caption}>
                SAVE
              </PosterText>
              <Price amount={saving} size="BIG" room={112} style={styles.figure} />
            </View>
          </View>
        ) : (
          <View style={[styles.priceBox, styles.narrowBox]}>
            <Price amount={poster.offerPrice} size="XBIG" room={216} />
          </View>
        )}
      </View>
      <View style={styles.productsBand}>
        <View style={[styles.tab, { width: hasSaving ? 300 : 225 }]}>
          <PosterText size="XL" color="GREEN_DARK" style={hasSaving && struck}>
            {hasSaving ? `MRP ₹${total}` : 'OUR COMBO PRICE'}
          </PosterText>
        </View>
        <ProductPair poster={poster} pictureSize={125} plusSize={32} textSize="MD" isMrpStruck={hasSaving} />
      </View>
    </>
  );
}

function Discount(poster: PosterProps) {
  return (
    <>
      <View style={styles.discountHead}>
        <View style={styles.discountTab}>
          <PosterText weight="BOLD">FLAT DISCOUNT</PosterText>
        </View>
      </View>
      <View style={styles.discountSection}>
        <View style={styles.discountBox}>
          <Price amount={poster.discountAmount} size="XBIG" color="BLUE" room={192} style={styles.discount} />
          <PosterText weight="BOLD" color="BLUE">
            ON YOUR ORDER
          </PosterText>
        </View>
        <View style={styles.spend}>
          <PosterText size="XXL">{spendLine(poster)}</PosterText>
        </View>
      </View>
    </>
  );
}

function FreeGift(poster: PosterProps) {
  return (
    <>
      <FreeGiftTag />
      <View style={styles.gift}>
        <View style={styles.half}>
          <ProductBackdrop />
          <ProductPicture source={poster.imageUrl1} size={125} />
        </View>
        <View style={styles.half}>
          <PosterText color="BLACK_72" numberOfLines={6} style={styles.giftName}>
            {poster.primaryProduct?.displayName?.toUpperCase()}
          </PosterText>
        </View>
      </View>
      <View style={[styles.spend, { backgroundColor: COLORS.BLUE }]}>
        <PosterText size="XXL">{spendLine(poster)}</PosterText>
      </View>
    </>
  );
}

const roundTop = { borderTopLeftRadius: 16, borderTopRightRadius: 16 };
const roundBottom = { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 };
const centredBox = { alignSelf: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  priceBand: {
    height: 150,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: COLORS.GREEN_DARK,
  },
  priceBox: { ...roundTop, borderWidth: 1, borderBottomWidth: 0, borderColor: COLORS.WHITE },
  wideBox: { width: 300, height: 115, flexDirection: 'row' },
  narrowBox: { width: 225, height: 100, justifyContent: 'center' },
  priceColumn: { width: 180, borderRightWidth: 1, borderColor: COLORS.WHITE },
  savingColumn: { flex: 1 },
  caption: { marginTop: SPACERS[1], lineHeight: 25 },
  figure: { lineHeight: 84 },
  productsBand: { height: 250, gap: 10 },
  tab: { ...centredBox, ...roundBottom, height: 40, borderWidth: 1, borderColor: COLORS.GREEN },

  discountHead: { height: 100, justifyContent: 'flex-end' },
  discountTab: { ...centredBox, ...roundTop, width: 200, height: 40, backgroundColor: COLORS.BLUE },
  discountSection: { height: 200, backgroundColor: COLORS.PINK },
  discountBox: { ...centredBox, ...roundBottom, width: 200, height: 100, backgroundColor: COLORS.WHITE },
  discount: { lineHeight: 64 },
  spend: { height: 100, justifyContent: 'center', paddingHorizontal: SPACERS[4] },

  gift: { height: 200, flexDirection: 'row' },
  half: { width: '50%', alignItems: 'center', justifyContent: 'center' },
  giftName: { maxWidth: '100%', marginVertical: SPACERS[3], paddingHorizontal: SPACERS[4] },

  footer: { height: 80, flexDirection: 'row', alignItems: 'center' },
  ruled: { borderTopWidth: 1, borderColor: COLORS.GREEN },
  logo: { width: 120, paddingLeft: SPACERS[4] },
  shop: { flex: 1, paddingRight: SPACERS[4] },
});
