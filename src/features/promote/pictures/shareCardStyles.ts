import { StyleSheet } from 'react-native';
import { COLORS, SPACERS } from '@/ui/theme';

/** On tablets and in browsers a card stays as wide as on a big phone, and what is on it in proportion. */
const WIDEST_WINDOW = 480;
const NARROW_CARD = 330;
const FOOTER_SHAPE = 9 / 41;

/** The measures and the frame that the card pictures share. They follow from the width of the window. */
export function shareCardStyles(windowWidth: number) {
  const window = Math.min(windowWidth, WIDEST_WINDOW);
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
