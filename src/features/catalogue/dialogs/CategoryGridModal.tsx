import { ScrollView, View } from 'react-native';
import type { CategoryId, StoreCategory } from '@/core/api/types/catalogue';
import { Kirovo } from '@/core/constants/Kirovo';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppImage } from '@/ui/AppImage';
import { AppModal, type AppModalProps } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Spinner } from '@/ui/Spinner';
import { commonStyles } from '@/ui/styles/commonStyles';
import { useCategoryGridStyles } from '@/ui/styles/useCategoryGridStyles';
import { Touchable } from '@/ui/Touchable';

interface Props extends Omit<AppModalProps, 'body'> {
  show: boolean;
  categories?: StoreCategory[];
  setCategory: (categoryId: CategoryId) => void;
  isLoading?: boolean;
}

/** A sheet with the pictures of the categories. It closes after a choice. */
export function CategoryGridModal({ categories = [], setCategory, isLoading = false, ...modal }: Props) {
  const styles = useCategoryGridStyles();

  function choose(categoryId: CategoryId) {
    setCategory(categoryId);
    modal.onClose();
    trackTap({ button: buttonNames.SET_CATEGORY, screen: screenNames.SETUP_INVENTORY });
  }

  const tiles = categories.map(({ categoryId, displayName, image }) => (
    <Touchable
      key={categoryId}
      isPicture
      style={[styles.categoryView, commonStyles.marginBottom4]}
      onPress={() => choose(categoryId)}
    >
      <AppImage source={image} label="" placeholder={Kirovo.categoryPlaceholder} style={styles.imageView} />
      <AppText size="SM" align="center">
        {displayName}
      </AppText>
    </Touchable>
  ));
  const body = (
    <ScrollView style={styles.flex1} contentContainerStyle={commonStyles.paddingV4}>
      {isLoading ? <Spinner /> : <View style={styles.viewContainer}>{tiles}</View>}
    </ScrollView>
  );
  return <AppModal {...modal} body={body} />;
}
