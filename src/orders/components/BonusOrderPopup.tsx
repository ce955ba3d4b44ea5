/*
 * Stacks a picture, the caller's content and one button. Opening and closing the sheet around it
 * is left to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';

interface Props {
  illustration: ReactNode;
  children: ReactNode;
  buttonText: string;
  /**
   * The popup's only action, so whatever has to follow, closing included, happens in here.
   */
  onPress: () => void;
}

/** News about a bonus order, told in a sheet. */
export function BonusOrderPopup({ illustration, children, buttonText, onPress }: Props) {
  return (
    <View style={styles.body}>
      {illustration}
      {children}
      <Touchable style={styles.button} onPress={onPress}>
        <AppText weight="BLACK" color="WHITE" align="center">
          {buttonText}
        </AppText>
      </Touchable>
    </View>
  );
}

/**
 * The body centres its children. `alignSelf` exempts the button, which takes the full width.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: SPACERS[2], padding: SPACERS[4] },
  button: {
    alignSelf: 'stretch',
    minHeight: 48,
    justifyContent: 'center',
    marginTop: SPACERS[4],
    padding: SPACERS[2],
    borderRadius: 16,
    backgroundColor: COLORS.GREEN_DARK_1,
  },
});
