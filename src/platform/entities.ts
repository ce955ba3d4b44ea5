import { decodeHTML } from 'entities/decode';

/**
 * Replaces the HTML entities in a text ("&amp;", "&#8377;") with their characters. The package's table of entities is
 * large, so it is only loaded for a text that has any.
 */
export const decodeEntities = (text: string): string => (text.includes('&') ? decodeHTML(text) : text);
