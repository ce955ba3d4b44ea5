import { CommonActions } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RewardTask } from '@/core/api/types/wallet';
import { errorToast } from '@/core/helpers/errorToast';
import { useNavigator } from '@/core/navigation/routes';
import { logButtonClick } from '@/core/services/engagementTracking';
import { PromoteShopSheet } from '@/features/promote';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { CoinIcon } from '@/ui/drawings/CoinIcon';
import { TickIcon } from '@/ui/drawings/TickIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';

const GRADIENTS = {
  open: [COLORS.YELLOW_LIGHTER, COLORS.YELLOW],
  completed: [COLORS.GREY_LIGHTER, COLORS.GREY_LIGHT_3],
} as const;

interface Props {
  getPointDetails: RewardTask;
  pointBalance: number;
}

/** A task that earns coins. Pressing it opens the screen for the task, even if it is completed. */
export function RewardTaskCard({ getPointDetails, pointBalance }: Props) {
  const { name, description, coin, image, is_applicable, routeName } = getPointDetails;
  const navigator = useNavigator();
  const [isPromoting, setIsPromoting] = useState(false);

  function open() {
    logButtonClick({ BUTTON: 'Task Clicked', title: name, totalPoints: pointBalance, taskPoints: coin });
    // The server sends the route name. It must not open the sign-in page, since the retailer is signed in.
    const route = navigator.getState().routeNames.find((each) => each === routeName && each !== 'Auth');
    if (routeName === 'PromoteShop') setIsPromoting(true);
    else if (route) navigator.dispatch(CommonActions.navigate(route));
    else errorToast();
  }

  return (
    <>
      <Touchable isPicture style={styles.card} onPress={open}>
        <LinearGradient colors={is_applicable ? GRADIENTS.open : GRADIENTS.completed} style={styles.coins}>
          {coin != null && <AppText size="XXL" weight="BLACK">{`+${coin}`}</AppText>}
          <AppText size="SM" weight="BOLD">
            COINS
          </AppText>
          <AppImage source={image} label="" placeholder={<CoinIcon />} style={styles.picture} />
        </LinearGradient>
        <View style={styles.words}>
          {!is_applicable && (
            <View style={styles.completed}>
              <TickIcon width={16} height={16} color={COLORS.WHITE} />
              <AppText size="SM" weight="BOLD" color="WHITE">
                Completed
              </AppText>
            </View>
          )}
          <AppText weight="BOLD" numberOfLines={2}>
            {name}
          </AppText>
          <AppText size="MD" color="GREY_DARK" numberOfLines={is_applicable ? 3 : 2}>
            {description}
          </AppText>
        </View>
        <View style={styles.arrow}>
          <ChevronRightIcon color={COLORS.BLACK} />
        </View>
      </Touchable>
      {isPromoting && <PromoteShopSheet show onClose={() => setIsPromoting(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    height: 150,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.WHITE,
  },
  coins: { width: '30%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: 32, height: 32, marginTop: SPACERS[2], borderRadius: 4 },
  words: { width: '55%', justifyContent: 'center', gap: SPACERS[1], paddingLeft: SPACERS[3] },
  completed: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[1],
    width: 120,
    paddingVertical: SPACERS[1],
    borderRadius: 12,
    backgroundColor: COLORS.GREEN_DARK_1,
  },
  arrow: { width: '15%', alignItems: 'center', justifyContent: 'center' },
});
