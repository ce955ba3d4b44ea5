import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { CoinIcon } from '../drawings/CoinIcon';
import { COLORS, SPACERS } from '../theme';

/** The number of coins that a button earns, shown on the button. */
export function CoinRewardBadge({ coinValue = 5 }: { coinValue?: number }) {
  return (
    <View style={styles.pill}>
      <AppText weight="BLACK">{`+${coinValue}`}</AppText>
      <CoinIcon width={20} height={20} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 1,
    paddingHorizontal: SPACERS[2],
    borderRadius: 64,
    backgroundColor: COLORS.WHITE,
  },
});
