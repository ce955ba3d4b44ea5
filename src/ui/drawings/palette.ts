/** Colours that only drawings use, beside those of the theme. */

export const COIN = { RIM: '#ab7300', GOLD: '#f2bd1a', FACE: '#ffe80d' };
