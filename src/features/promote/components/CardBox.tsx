import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SPACERS } from '@/ui/theme';
import { shareCardStyles } from '../pictures/shareCardStyles';

/** A card with its buttons below. In a wide window both stay as wide as on a phone. */
export function CardBox({ card, buttons }: { card: ReactNode; buttons: ReactNode }) {
  const { window } = shareCardStyles(useWindowDimensions().width);
  return (
    <View style={[styles.box, { width: window }]}>
      {card}
      <View style={styles.buttons}>{buttons}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center', alignItems: 'center', gap: SPACERS[4] },
  buttons: { alignSelf: 'stretch', paddingHorizontal: SPACERS[4] },
});
