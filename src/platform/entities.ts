import { decodeHTML, decodeXML } from 'entities/decode';

/** An entity other than a number or one of the five that XML has. */
const RARE = /&(?!(?:amp|lt|gt|quot|apos|#\d+|#x[\da-f]+);)[#A-Za-z]/;

/**
 * Replaces the HTML entities in a text ("&amp;", "&#8377;") with their characters. The table of all entities is large, so
 * it is only loaded for a text that needs it.
 */
export const decodeEntities = (text: string): string =>
  RARE.test(text) ? decodeHTML(text) : decodeXML(text);
