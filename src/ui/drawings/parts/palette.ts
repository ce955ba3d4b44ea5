/** Colours of drawings that aren't in the theme. */

export const COIN = { RIM: '#ab7300', GOLD: '#f2bd1a', FACE: '#ffe80d' };

/** The arrows for spent coins. */
export const SPENT = { LIGHT: '#ff4040', DARK: '#962b00' };

export const PERSON = { SKIN: '#cf9265', SHADE: '#b87a4d', HAIR: '#1d1d4e' };
