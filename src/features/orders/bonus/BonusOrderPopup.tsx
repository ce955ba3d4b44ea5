import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/ui/Button';
import { SPACERS } from '@/ui/theme';

const LARGEST_PICTURE = 340;
const LEAST_PICTURE = 160;
/** Height of the sheet's heading, texts and button. */
const SPACE_FOR_WORDS = 400;

interface Props {
  Illustration: ComponentType<{ width: number; height: number }>;
  children: ReactNode;
  buttonText: string;
  onPress: () => void;
}

/** A message about a bonus order, with a drawing and one button. */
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
