import { decodeHTML } from 'entities/decode';

/** A text with its HTML entities ("&amp;", "&#8377;") turned into the characters that they stand for. */
export const decodeEntities = (text: string): string => decodeHTML(text);
