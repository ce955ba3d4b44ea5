import { StyleSheet, View } from 'react-native';
import type { RemovalJob, SubCategoryOverview } from '@/core/api/types/catalogue';
import { formatNumber } from '@/core/helpers/numbers';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppText } from '@/ui/AppText';
import { InfoIcon } from '@/ui/drawings/InfoIcon';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { type CategoryDiscount, SubCategoryDiscountButton } from '../discounts/CategoryDiscountCard';
import { SeeAllPill } from '../sections/SeeAllPill';
import { RemoveSubCategory } from './RemoveSubCategory';

interface Props {
  /** The parent category. */
  categoryId: string;
  block: SubCategoryOverview;
  deleteCategoryStatus: RemovalJob['subCategories'];
  /** Null until the status of the category's jobs is loaded. */
  discount: CategoryDiscount | null;
  /** Called after a removal has started. */
  getUpdatedDetail: () => void;
}

/** The header of a sub-category, with buttons for its discount, its removal and the list of all its products. */
export function SubCategoryHeader({
  categoryId,
  block,
  deleteCategoryStatus,
  discount,
  getUpdatedDetail,
}: Props) {
  const navigator = useNavigator();
  const text = useText();
  const { categoryId: subcategoryId, displayName, productCount, products } = block;
  const removal = deleteCategoryStatus?.[subcategoryId];
  const isBeingRemoved = removal?.status === 'PENDING';

  function seeAll() {
    navigator.navigate('Product', { category: { categoryId: subcategoryId, displayName } });
    trackTap({ button: buttonNames.SEE_ALL_PRODUCTS, screen: screenNames.PRODUCTS, subcategoryId });
  }

  return (
    <View style={styles.header}>
      <AppText role="heading" aria-level={2} size="LG" weight="BLACK">
        {displayName}
      </AppText>
      <AppText size="MD" color="BLACK_LIGHTER">
        {`${formatNumber(productCount)} ${text(productCount === 1 ? 'PRODUCT' : 'PRODUCTS')}`}
      </AppText>
      <View style={styles.controls}>
        {productCount >= (products?.length ?? 0) && <SeeAllPill displayName={displayName} onPress={seeAll} />}
        {!isBeingRemoved && (
          <RemoveSubCategory
            categoryId={categoryId}
            subcategoryId={subcategoryId}
            displayName={displayName}
            onStarted={getUpdatedDetail}
          />
        )}
        {discount && <SubCategoryDiscountButton {...discount} subCategoryId={subcategoryId} />}
      </View>
      {isBeingRemoved && (
        <View style={styles.removal}>
          <InfoIcon width={16} height={16} color={COLORS.RED} />
          <AppText size="SM" color="RED" style={styles.message}>
            {removal.message}
          </AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { padding: SPACERS[4], paddingBottom: SPACERS[2] },
  controls: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[1], minHeight: 44 },
  removal: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    padding: SPACERS[2],
    borderRadius: 8,
    backgroundColor: COLORS.RED_LIGHTER,
  },
  message: { flex: 1 },
});
