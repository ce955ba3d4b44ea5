import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SPACERS } from '@/ui/theme';

/** The most products or categories that a card of the dashboard shows. */
export const MOST_TILES = 5;

/** A row of tiles that scrolls sideways across the whole width of its card. */
export function TileStrip({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tiles}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -SPACERS[4] },
  tiles: { gap: SPACERS[3], paddingHorizontal: SPACERS[4] },
});
