import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SPACERS } from '@/ui/theme';

/** How many products or categories a card of the dashboard shows. */
export const MOST_TILES = 5;

/** Tiles that scroll sideways, from edge to edge of their card. */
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
