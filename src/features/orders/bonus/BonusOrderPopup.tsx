import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/ui/Button';
import { SPACERS } from '@/ui/theme';

const LARGEST_PICTURE = 340;
const LEAST_PICTURE = 160;
/** What the words, the button and the head of the sheet take of the window. */
const SPACE_FOR_WORDS = 400;

interface Props {
  Illustration: ComponentType<{ width: number; height: number }>;
  children: ReactNode;
  buttonText: string;
  onPress: () => void;
}

/** News about a bonus order, told in a sheet. */
export function BonusOrderPopup({ Illustration, children, buttonText, onPress }: Props) {
  const { height } = useWindowDimensions();
  const size = Math.max(LEAST_PICTURE, Math.min(LARGEST_PICTURE, height - SPACE_FOR_WORDS));
  return (
    <View style={styles.body}>
      <Illustration width={size} height={size} />
      {children}
      <Button label={buttonText} style={styles.button} textStyles={{ weight: 'BLACK' }} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: SPACERS[2], padding: SPACERS[4] },
  button: { alignSelf: 'stretch', marginTop: SPACERS[4], borderRadius: 16 },
});
