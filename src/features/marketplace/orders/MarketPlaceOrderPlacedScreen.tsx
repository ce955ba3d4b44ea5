import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getRetailerAddressString } from '@/core/helpers/addresses';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { OrderPlacedIllustration } from '@/ui/drawings/OrderPlacedIllustration';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { MarketplacePage } from '../MarketplacePage';
import { marketplaceScreens } from '../marketplaceEvents';

/** Shown after a confirmed payment. Without an order in its parameters it goes to the brands instead. */
export function MarketPlaceOrderPlacedScreen() {
  const navigator = useNavigator();
  const text = useText();
  const styles = useOrderPlacedStyles();
  const { orderDetails } = useRouteParams<'MarketPlaceOrderPlaced'>();
  const isPlaced = typeof orderDetails === 'object';

  useEffect(() => {
    if (!isPlaced) navigator.replace('MarketPlaceBrands');
  }, [isPlaced, navigator]);
  if (!isPlaced) return null;

  const { orderId, deliveryAddress } = orderDetails;
  return (
    <MarketplacePage
      screen={marketplaceScreens.MARKETPLACE_ORDER_PLACED}
      pageTitle={text('CHECKOUT')}
      fallback="MarketPlaceBrands"
    >
      <ScrollView contentContainerStyle={styles.body}>
        <OrderPlacedIllustration width={116} height={116} />
        <AppText role="heading" aria-level={2} size="XXL" weight="BLACK" color="BLUE" align="center">
          {text('ORDER_PLACED')}
        </AppText>
        <AppText size="MD" align="center">
          {text('ORDER_WILL_BE_DELIVER_TO')}
        </AppText>
        <AppText weight="BLACK" align="center">
          {deliveryAddress?.buildingName || deliveryAddress?.localityName}
        </AppText>
        <AppText size="MD" color="BLACK_LIGHTER" align="center">
          {getRetailerAddressString(deliveryAddress)}
        </AppText>
        <View style={styles.buttons}>
          <Button
            color="BLUE"
            label={text('TRACK_ORDER').toUpperCase()}
            textStyles={{ size: 'SM' }}
            onPress={() =>
              navigator.reset({ routes: [{ name: 'MarketPlaceOrderDetails', params: { orderId } }] })
            }
          />
          <OutlinedButton
            label={text('BACK_TO_HOME').toUpperCase()}
            onPress={() => navigator.reset({ routes: [{ name: 'MarketPlaceBrands' }] })}
          />
        </View>
      </ScrollView>
    </MarketplacePage>
  );
}

const looks = StyleSheet.create({
  body: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[2],
    padding: SPACERS[6],
    backgroundColor: COLORS.WHITE,
  },
  buttons: { minWidth: 180, gap: SPACERS[3], marginTop: SPACERS[4] },
});
const useOrderPlacedStyles = () => looks;
