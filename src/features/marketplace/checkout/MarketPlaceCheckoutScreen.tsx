import { ScrollView, StyleSheet, View } from 'react-native';
import type { BrandCart } from '@/core/api/types/marketplace';
import { useNavigator } from '@/core/navigation/routes';
import { useMarketplace } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { CheckoutPage } from '@/ui/checkout/CheckoutPage';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Page } from '@/ui/Page';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Spinner } from '@/ui/Spinner';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { DeliveryAddressSelector } from '../addresses/DeliveryAddressSelector';
import { BillDetails } from '../cart/BillDetails';
import { Block } from '../cart/Block';
import { CartProductRow } from '../cart/CartProductRow';
import { marketplaceScreens, useScreenLoadEvent } from '../marketplaceEvents';
import { CartOffers } from './CartOffers';
import { EarlierOrderDialog, EarlierPaymentNotice } from './EarlierPaymentNotice';
import { PayBar } from './PayBar';
import { PaymentOptions } from './PaymentOptions';
import { useBrandCheckout } from './useBrandCheckout';

const screen = marketplaceScreens.MARKETPLACE_CHECKOUT;

export function MarketPlaceCheckoutScreen() {
  const text = useText();
  const checkout = useBrandCheckout();
  useScreenLoadEvent({ screen });
  const retailerLocations = useMarketplace((marketplace) => marketplace.retailerLocations);
  const { cart, isUnconfirmed, isPlacing } = checkout;
  const note = isUnconfirmed ? text('BRAND_PAYMENT_UNCONFIRMED') : checkout.error;
  const filled = cart?.cartProductsCount ? cart : null;

  return (
    <>
      {isPlacing ? (
        <View style={styles.placing}>
          <Spinner size={48} color="BLUE_LIGHT" />
          <AppText size="XL" weight="BLACK" color="BLUE_LIGHT" align="center">
            Placing Order...
          </AppText>
        </View>
      ) : (
        <Page ground="GREY_LIGHTER" screen={screen} pageTitle={text('CHECKOUT')}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            refreshControl={<PullToRefresh refreshing={checkout.isRefreshing} onRefresh={checkout.refresh} />}
          >
            {filled ? <CartContent cart={filled} /> : <NoCart />}
            {filled && !isUnconfirmed && (
              <PaymentOptions
                cart={filled}
                choice={checkout.choice}
                isChoosing={checkout.isChoosing}
                onChoose={checkout.updateCartPayment}
              />
            )}
          </ScrollView>
          <View style={styles.foot}>
            <DeliveryAddressSelector
              retailerLocations={retailerLocations}
              selectedAddress={cart?.deliveryAddress}
              isDisabledLocation={!filled || isUnconfirmed}
            />
            <PayBar
              total={cart?.amountPayable}
              disabled={!checkout.canPay}
              onPress={checkout.placeBrandOrder}
            />
            {note !== null && (
              <AppText
                role="alert"
                size="SM"
                color={isUnconfirmed ? 'BLUE' : 'RED'}
                align="center"
                style={styles.note}
              >
                {note}
              </AppText>
            )}
          </View>
        </Page>
      )}
      <CheckoutPage page={checkout.page} />
      {checkout.earlierOrderId !== null && (
        <EarlierOrderDialog orderId={checkout.earlierOrderId} onClose={checkout.closeEarlierOrder} />
      )}
      <EarlierPaymentNotice except={`cart ${cart?.cartId}`} />
    </>
  );
}

function CartContent({ cart }: { cart: BrandCart }) {
  const text = useText();
  const billDetails = {
    itemTotal: cart.billBeforeDiscount,
    deliveryFee: { amount: cart.deliveryCharges?.deliveryAmount },
    discount: cart.totalSavings,
    totalAmount: cart.amountPayable,
  };
  return (
    <>
      <Block>
        <View>
          <AppText size="LG" weight="BOLD">
            {cart.brand?.name}
          </AppText>
          <AppText size="SM" weight="BOLD">{`${cart.cartProductsCount}\u00a0${text('ITEMS')}`}</AppText>
        </View>
        {cart.cartProducts.map((line) => (
          <CartProductRow
            key={line.productId}
            product={{ ...line, wholeSalePrice: line.price, brandId: cart.brand?.id ?? '' }}
          />
        ))}
      </Block>
      <CartOffers offers={cart.availableOffers ?? []} />
      <BillDetails billDetails={billDetails} />
    </>
  );
}

function NoCart() {
  const navigator = useNavigator();
  return (
    <Block>
      <AppText size="MD" weight="BLACK" color="BLACK_LIGHTER" align="center">
        No Cart Information Found
      </AppText>
      <OutlinedButton
        label="SHOP NOW"
        onPress={() => navigator.navigate('MarketPlaceBrands', undefined, { pop: true })}
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  placing: { flex: 1, justifyContent: 'center', gap: SPACERS[4], backgroundColor: COLORS.GREY_LIGHTER },
  foot: { borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT, backgroundColor: COLORS.WHITE },
  note: { paddingHorizontal: SPACERS[4], paddingBottom: SPACERS[2] },
});
