import { StyleSheet, View } from 'react-native';
import type { CategoryId, DiscountJob } from '@/core/api/types/catalogue';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames } from '@/core/services/eventNames';
import { AppText } from '@/ui/AppText';
import { CheckCircleIcon } from '@/ui/drawings/CheckCircleIcon';
import { ClockIcon } from '@/ui/drawings/ClockIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import type { Section } from '../sections/sectionEntries';
import { type DiscountSummary, discountSummary } from './discountSummary';
import { useCategoryTap } from './useCategoryTap';

export interface CategoryDiscount {
  categoryId: string;
  /** All sub-categories of the category. */
  subcategoryIds: Section[];
  discOfferAddStatus: DiscountJob;
}

/**
 * Returns the action that opens the discount form. Once the discounts are in effect, the form shows and edits them.
 */
function useOpenDiscounts({ categoryId, subcategoryIds, discOfferAddStatus }: CategoryDiscount) {
  const navigator = useNavigator();
  const track = useCategoryTap(categoryId);
  const { overall_status, subCategories } = discOfferAddStatus;

  return () => {
    const isFirst = overall_status === 'NOT_CREATED_YET';
    track(isFirst ? buttonNames.PRODUCT_APPLY_DISC_OFFER : buttonNames.PRODUCT_EDIT_DISC_OFFER);
    const isEditing = overall_status === 'COMPLETED';
    const existing = isEditing ? { existingDiscOffer: subCategories } : null;
    navigator.navigate('addDiscOfferOnCategory', { categoryId, subcategoryIds, isEditing, ...existing });
  };
}

/**
 * Shows the discounts of a category, above its sub-categories. Until they are loaded it only keeps their place, so that
 * the products below don't move under a finger.
 */
export function CategoryDiscountCard({
  parentCategoryDisplayName,
  isLoaded,
  ...discount
}: CategoryDiscount & { parentCategoryDisplayName: string; isLoaded: boolean }) {
  const text = useText();
  const open = useOpenDiscounts(discount);
  const summary = discountSummary(discount.discOfferAddStatus, discount.subcategoryIds.length);
  const isFirst = summary.kind === 'none';

  function describe(discounts: DiscountSummary) {
    if (discounts.kind === 'pending') return discounts.message;
    if (discounts.kind === 'none') return text('OFFER_ATTRACTIVE_DISCOUNTS');
    if (discounts.kind === 'common') return text('CURRENT_DICOUNT_OF', { discount: discounts.discount });
    const categoryCount = discounts.kind === 'all' ? text('ALL').toLowerCase() : discounts.count;
    return text('MULTIPLE_DISC_DESC', { categoryCount });
  }

  return (
    <Touchable disabled={!isLoaded} style={styles.card} onPress={open}>
      <AppText weight="BLACK">{parentCategoryDisplayName}</AppText>
      <View aria-hidden={!isLoaded} style={[styles.row, !isLoaded && styles.unseen]}>
        {summary.kind === 'pending' && <ClockIcon width={20} height={20} color={COLORS.GREEN_DARK_1} />}
        <AppText size="MD" style={styles.words}>
          {describe(summary)}
        </AppText>
        {summary.kind !== 'pending' && (
          <View style={[styles.pill, styles.cardPill, !isFirst && styles.filled]}>
            <AppText
              size="SM"
              weight="BLACK"
              color={isFirst ? 'PINK' : 'WHITE'}
              align="center"
              style={styles.label}
            >
              {text(isFirst ? 'APPLY_DISCOUNT' : 'EDIT_DISCOUNT').toUpperCase()}
            </AppText>
          </View>
        )}
      </View>
    </Touchable>
  );
}

/** Shows the discount of one sub-category in its header, and opens the discount form. */
export function SubCategoryDiscountButton({
  subCategoryId,
  ...discount
}: CategoryDiscount & { subCategoryId: CategoryId }) {
  const text = useText();
  const open = useOpenDiscounts(discount);
  const own = discount.discOfferAddStatus.subCategories?.[subCategoryId];
  const status = own?.status ?? 'NOT_CREATED_YET';
  const isPending = status === 'PENDING';
  const labels = {
    PENDING: text('ADDING_DISCOUNT'),
    COMPLETED: text('EDIT').toUpperCase(),
    NOT_CREATED_YET: text('APPLY_DISCOUNT').toUpperCase(),
  };

  return (
    <Touchable style={[styles.row, styles.button]} onPress={open}>
      {status === 'COMPLETED' && (
        <AppText size="MD" weight="BLACK" color="PINK">{`${own?.discount_amount}% Off`}</AppText>
      )}
      <View style={[styles.pill, isPending && styles.waiting]}>
        {status === 'COMPLETED' && <CheckCircleIcon width={14} height={14} fill={COLORS.PINK} />}
        {isPending && <ClockIcon width={14} height={14} color={COLORS.BLACK_LIGHTER} />}
        <AppText size="SM" weight="BOLD" color={isPending ? 'BLACK_LIGHTER' : 'PINK'} style={styles.label}>
          {labels[status]}
        </AppText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACERS[1], padding: SPACERS[4], borderRadius: 0, backgroundColor: COLORS.GREEN_LIGHTER },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  words: { flex: 1 },
  unseen: { opacity: 0 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: SPACERS[1],
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[2],
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.PINK,
  },
  cardPill: { maxWidth: '42%' },
  filled: { backgroundColor: COLORS.PINK },
  waiting: { borderColor: COLORS.GREY },
  label: { flexShrink: 1 },
  button: { flexShrink: 1, minHeight: 44, marginLeft: 'auto' },
});
