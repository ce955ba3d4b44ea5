import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppText } from '@/ui/AppText';
import { AddProductsIllustration } from '@/ui/drawings/AddProductsIllustration';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** Stands in the place of the products of a shop that has none, and leads to where they are added. */
export function NoProducts() {
  const navigator = useNavigator();
  const text = useText();

  function startAdding() {
    navigator.navigate('SmartCatalogues');
    trackTap({ button: buttonNames.SETUP_INVENTORY, screen: screenNames.PRODUCTS });
  }

  return (
    <View style={styles.page}>
      <AddProductsIllustration width={160} height={160} />
      <AppText weight="BOLD" align="center">{`${text('NO_PRODUCT_ADDED')}\u00a0 :(`}</AppText>
      <OutlinedButton label={text('START_ADDING_PRODUCTS').toUpperCase()} onPress={startAdding} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACERS[4], padding: SPACERS[6] },
});
