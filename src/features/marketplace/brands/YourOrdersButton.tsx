import { StyleSheet } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

export function YourOrdersButton() {
  const navigator = useNavigator();
  const text = useText();
  return (
    <Touchable style={styles.button} onPress={() => navigator.navigate('MarketPlaceOrders')}>
      <AppText size="MD" weight="BLACK" color="BLUE">
        {text('YOUR_ORDERS').toUpperCase()}
      </AppText>
      <ChevronRightIcon width={16} height={16} color={COLORS.BLUE} strokeWidth={3} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[1],
    height: 40,
    marginVertical: SPACERS[2],
    marginHorizontal: SPACERS[4],
    borderWidth: 1,
    borderRadius: SPACERS[4],
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.WHITE,
  },
});
