import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CategoryId, StoreCategory } from '@/core/api/types/catalogue';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { CloseIcon } from '@/ui/drawings/CloseIcon';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { BrowsePill } from '../sections/BrowsePill';

const LABEL = 'Subcategories';

interface Props {
  subCategories: StoreCategory[];
  selected?: CategoryId;
  /** Called without a sub-category when the choice is cleared. */
  onChoose: (chosen?: StoreCategory) => void;
}

/** A floating button with a sheet to filter the list by sub-category. */
export function SubCategoryChoice({ subCategories, selected, onChoose }: Props) {
  const text = useText();
  const [show, setShow] = useState(false);

  function choose(chosen?: StoreCategory) {
    setShow(false);
    onChoose(chosen);
  }

  const rows = subCategories.map((subCategory) => {
    const { categoryId, displayName, productCount } = subCategory;
    const isSelected = String(categoryId) === String(selected);
    return (
      <View key={categoryId} style={styles.row}>
        <Touchable style={styles.name} onPress={() => choose(subCategory)}>
          <AppText weight={isSelected ? 'BLACK' : 'NORMAL'} color={isSelected ? 'BLUE' : 'BLACK'}>
            {`${displayName} (${productCount ?? 0})`}
          </AppText>
        </Touchable>
        {isSelected && (
          <Touchable
            aria-label={`${text('REMOVE')}: ${displayName}`}
            style={styles.close}
            onPress={() => choose()}
          >
            <CloseIcon width={20} height={20} />
          </Touchable>
        )}
      </View>
    );
  });
  return (
    <>
      <BrowsePill label={LABEL} place="corner" onPress={() => setShow(true)} />
      <AppModal
        show={show}
        type={AppModalType.BOTTOM_SHEET}
        animationType="fade"
        label={LABEL}
        body={<View style={styles.list}>{rows}</View>}
        onClose={() => setShow(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: SPACERS[2] },
  row: { flexDirection: 'row', minHeight: 48 },
  name: { flex: 1, justifyContent: 'center', paddingVertical: SPACERS[2], paddingHorizontal: SPACERS[4] },
  close: { justifyContent: 'center', paddingHorizontal: SPACERS[4] },
});
