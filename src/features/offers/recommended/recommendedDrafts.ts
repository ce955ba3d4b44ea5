import type { RecommendedComboOffer, RecommendedValueOffer } from '@/core/api/types/offers';
import type { ComboDraft, DiscountDraft, SpendDraft } from '../records/offerDraft';

/** Returns null for a recommendation without an order amount, a discount or a gift: it can't be offered. */
export function valueDraftOf(offer: RecommendedValueOffer): SpendDraft | DiscountDraft | null {
  const { orderValue: spendAmount, discountValue: discountAmount, spendOfferProductDetails: gift } = offer;
  const image = offer.productImage ?? '';
  if (!spendAmount) return null;
  if (offer.isValueOffer) {
    return discountAmount ? { offerType: 'VALUE_OFFER', spendAmount, discountAmount, image } : null;
  }
  if (!gift) return null;
  return { offerType: 'SPEND_OFFER', spendAmount, image, product: { ...gift, libraryProductId: gift.id } };
}

export function comboDraftOf(offer: RecommendedComboOffer): ComboDraft | null {
  const { firstProductData: first, secondProductData: second, offerPrice } = offer;
  if (!first || !second || !offerPrice) return null;
  return {
    offerType: 'BOGO_OFFER',
    offerPrice,
    primaryProduct: { ...first, libraryProductId: first.library_product_id },
    secondaryProduct: { ...second, libraryProductId: second.library_product_id },
    productImage1: first.image ?? '',
    productImage2: second.image ?? '',
    category: '',
  };
}
