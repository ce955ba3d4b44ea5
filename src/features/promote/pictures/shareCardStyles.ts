import { StyleSheet } from 'react-native';
import { posterWidth } from '@/ui/share/usePosterWidth';
import { COLORS, SPACERS } from '@/ui/theme';

const NARROW_CARD = 330;
const FOOTER_SHAPE = 9 / 41;

/** Measures and styles that the card pictures have in common, for a window of this width. */
export function shareCardStyles(windowWidth: number) {
  const window = posterWidth(windowWidth);
  const cardWidth = window - 2 * SPACERS[4];
  const innerWidth = cardWidth - 2;
  const footerHeight = innerWidth * FOOTER_SHAPE;
  const logoHeight = footerHeight - 2 * SPACERS[3];

  return {
    window,
    innerWidth,
    isCompact: innerWidth < NARROW_CARD,
    footer: { width: innerWidth, height: footerHeight },
    logo: { width: logoHeight * 1.5, height: logoHeight },
    ...StyleSheet.create({
      shareCard: {
        width: cardWidth,
        overflow: 'hidden',
        borderWidth: 1,
        borderRadius: 4,
        borderColor: COLORS.GREY_LIGHT,
        backgroundColor: COLORS.WHITE,
      },
      square: { height: cardWidth },
    }),
  };
}
