import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { ReferralIllustration } from './drawings/ReferralIllustration';
import { Touchable } from './Touchable';
import { COLORS, SPACERS } from './theme';

interface Props {
  /** Width divided by height. */
  aspectRatio: number;
  /** Called when the banner is pressed. */
  onPress: () => void;
  /** The banner's text. */
  children: ReactNode;
}

/** A banner that opens the referral of other shops. */
export function ReferralBanner({ aspectRatio, onPress, children }: Props) {
  const navigator = useNavigator();

  function open() {
    navigator.navigate('Referral');
    onPress();
  }

  return (
    <Touchable style={[styles.banner, { aspectRatio }]} underlayColor={COLORS.BLUE_DARK} onPress={open}>
      <View style={styles.words}>{children}</View>
      <ReferralIllustration width="50%" height="100%" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: SPACERS[2],
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: COLORS.BLUE,
  },
  words: { flex: 1, gap: SPACERS[1], paddingLeft: SPACERS[4] },
});
