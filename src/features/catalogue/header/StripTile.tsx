import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';

export const TILE_WIDTH = 106;

interface Props {
  label: string;
  /** Shown in brackets below the label. */
  count?: number | string;
  picture: ReactNode;
  isSelected: boolean;
  showLabel: boolean;
  onPress: () => void;
}

/** One tile of the category strip. */
export function StripTile({ label, count, picture, isSelected, showLabel, onPress }: Props) {
  const brackets = count === undefined ? '' : `(${count})`;
  const look = isSelected ? ({ weight: 'BOLD', color: 'GREEN' } as const) : null;
  return (
    <Touchable
      role="tab"
      aria-label={`${label} ${brackets}`.trim()}
      aria-selected={isSelected}
      disabled={isSelected}
      style={[categoryStripStyles.tile, isSelected && categoryStripStyles.selected]}
      onPress={onPress}
    >
      <View style={categoryStripStyles.picture}>{picture}</View>
      {showLabel && (
        <AppText size="MD" align="center" numberOfLines={3} style={categoryStripStyles.label} {...look}>
          {label}
        </AppText>
      )}
      {showLabel && brackets !== '' && (
        <AppText size="MD" align="center" {...look}>
          {brackets}
        </AppText>
      )}
    </Touchable>
  );
}

const categoryStripStyles = StyleSheet.create({
  tile: {
    width: TILE_WIDTH,
    alignItems: 'center',
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[1],
    borderRadius: 0,
    borderBottomWidth: 4,
    borderColor: COLORS.WHITE,
  },
  selected: { borderColor: COLORS.GREEN },
  picture: {
    width: 72,
    height: 72,
    marginBottom: SPACERS[1],
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { alignSelf: 'stretch' },
});
