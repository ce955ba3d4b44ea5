/**
 * The name of the brand as strokes with round ends, 8 units wide, in a field of 163 × 44. The logo and the
 * wordmark draw the same letters.
 */
export const KIROVO_LETTERS =
  'M4 4v36M25 4 4 25M12 18l14 22M38 16v24M38 4h.01M51 16v24M51 27c0-6.75 4.75-11 12-11M97 28a12 12 0 1 1-24 0 12 12 0 0 1 24 0ZM106 16l11 24 11-24M159 28a12 12 0 1 1-24 0 12 12 0 0 1 24 0Z';
