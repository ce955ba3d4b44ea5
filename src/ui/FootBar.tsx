import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, SPACERS } from './theme';

/** The bar with buttons at the bottom of a page or sheet. */
export const FootBar = ({ children }: { children: ReactNode }) => <View style={styles.bar}>{children}</View>;

const styles = StyleSheet.create({
  bar: {
    gap: SPACERS[2],
    paddingVertical: SPACERS[3],
    paddingHorizontal: SPACERS[4],
    borderTopWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.WHITE,
  },
});
