import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { NoResultsIllustration } from './drawings/NoResultsIllustration';
import { type ColorName, type FontName, SPACERS } from './theme';

interface Props {
  words: string;
  /** Without it a magnifying glass, with null nothing stands above the words. */
  picture?: ReactElement | null;
  color?: ColorName;
  weight?: FontName;
  /** What the retailer can do about it, such as a button. */
  children?: ReactNode;
}

/** Shown in the middle of a page or list that has no content. */
export function EmptyBlock({ words, picture, color, weight, children }: Props) {
  return (
    <View style={styles.block}>
      {picture === undefined ? <NoResultsIllustration /> : picture}
      <AppText align="center" color={color} weight={weight}>
        {words}
      </AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[4],
    padding: SPACERS[6],
  },
});
