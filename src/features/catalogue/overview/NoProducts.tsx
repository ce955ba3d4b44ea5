import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AddProductsIllustration } from '@/ui/drawings/AddProductsIllustration';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { useText } from '@/ui/useText';

/** Shown if the shop has no products, with a button to add some. */
export function NoProducts() {
  const navigator = useNavigator();
  const text = useText();

  function startAdding() {
    navigator.navigate('SmartCatalogues');
    trackTap({ button: buttonNames.SETUP_INVENTORY, screen: screenNames.PRODUCTS });
  }

  return (
    <EmptyBlock
      picture={<AddProductsIllustration width={160} height={160} />}
      words={`${text('NO_PRODUCT_ADDED')}\u00a0 :(`}
    >
      <OutlinedButton label={text('START_ADDING_PRODUCTS').toUpperCase()} onPress={startAdding} />
    </EmptyBlock>
  );
}
