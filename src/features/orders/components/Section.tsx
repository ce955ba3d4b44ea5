import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { COLORS, type ColorName, SPACERS } from '@/ui/theme';

interface Props {
  title?: string;
  color?: ColorName;
  children: ReactNode;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** A section of the order page. */
export function Section({ title, color = 'WHITE', children, onLayout }: Props) {
  return (
    <View style={[styles.panel, { backgroundColor: COLORS[color] }]} onLayout={onLayout}>
      {title && (
        <AppText weight="BLACK" role="heading" aria-level={2} style={styles.title}>
          {title}
        </AppText>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { marginTop: SPACERS[2], padding: SPACERS[4] },
  title: { marginBottom: SPACERS[4] },
});
