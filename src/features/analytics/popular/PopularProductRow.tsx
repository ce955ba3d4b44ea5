import { View } from 'react-native';
import type { AnalyticsPopularProduct } from '@/core/api/types/analytics';
import { useMain } from '@/core/state/hooks';
import { stringsTable } from '@/core/texts';
import { PlusIcon } from '@/ui/drawings/PlusIcon';
import { TickIcon } from '@/ui/drawings/TickIcon';
import { CardButton } from '../common/CardButton';
import { NamedPicture } from '../common/NamedPicture';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';

/** The name of the popular products, and of their page, in tracking events. */
export const POPULAR_SECTION = 'Popular Products';

interface Props {
  item: AnalyticsPopularProduct;
  /** Draws a row of the full list with its ADD button, instead of a tile of the dashboard. */
  isListView?: boolean;
  addingToCatalouge?: boolean;
  isAdded?: boolean;
  onAdd?: () => void;
}

export function PopularProductRow({
  item,
  isListView = false,
  addingToCatalouge = false,
  isAdded = false,
  onAdd,
}: Props) {
  const styles = useAnalyticsStyles();
  const language = useMain((main) => main.language);
  const price = isListView ? `₹${item.mrp ?? 0}` : `₹${item.mrp ?? 0} ${stringsTable.MRP[language]}`;

  return (
    <View
      role="listitem"
      style={[styles.block, isListView ? styles.borderBottom1 : styles.popularProductsContainer80]}
    >
      <NamedPicture
        image={item.image}
        name={item.displayName}
        detail={item.unitString ? `${item.unitString} . ${price}` : price}
      />
      {isListView && (
        <CardButton
          label={stringsTable[isAdded ? 'ADDED' : 'ADD_PRODUCT'][language]}
          Icon={isAdded ? TickIcon : PlusIcon}
          color={addingToCatalouge ? 'GREY' : 'GREEN'}
          disabled={isAdded}
          isBusy={addingToCatalouge}
          onPress={onAdd}
        />
      )}
    </View>
  );
}
