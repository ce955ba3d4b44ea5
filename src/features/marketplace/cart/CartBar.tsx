import { StyleSheet, View } from 'react-native';
import { rupees } from '@/core/helpers/rupees';
import { useNavigator } from '@/core/navigation/routes';
import { useMarketplace } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { CartIcon } from '../drawings/CartIcon';

/** A bar at the bottom of the page that leads to the checkout. Hidden while the cart is empty. */
export function CartBar() {
  const navigator = useNavigator();
  const text = useText();
  const cart = useMarketplace((marketplace) => marketplace.cartDetails);
  if (!cart?.cartProductsCount) return null;

  return (
    <Touchable
      underlayColor={COLORS.BLUE_DARK}
      style={styles.bar}
      onPress={() => navigator.navigate('MarketPlaceCheckout')}
    >
      <CartIcon color={COLORS.WHITE} />
      <View style={styles.sum}>
        <AppText size="SM" weight="BLACK" color="WHITE">
          {rupees(cart.amountPayable)}
        </AppText>
        <AppText size="SM" color="WHITE">{`${cart.cartProductsCount}\u00a0${text('ITEMS')}`}</AppText>
      </View>
      <AppText size="SM" weight="BLACK" color="WHITE">
        {text('CHECKOUT').toUpperCase()}
      </AppText>
      <ChevronRightIcon color={COLORS.WHITE} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: SPACERS[1],
    right: SPACERS[1],
    bottom: SPACERS[1],
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    height: 56,
    paddingHorizontal: SPACERS[4],
    borderRadius: SPACERS[4],
    backgroundColor: COLORS.BLUE,
  },
  sum: { flex: 1 },
});
