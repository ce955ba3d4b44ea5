import { decodeHTML } from 'entities/decode';

/** Replaces the HTML entities in a text ("&amp;", "&#8377;") with their characters. */
export const decodeEntities = (text: string): string => decodeHTML(text);
