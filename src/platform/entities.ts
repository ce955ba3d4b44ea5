import { decodeHTML } from 'entities/decode';

const COMMON: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" };
const RARE = /&(?!(?:amp|lt|gt|quot|apos);)[#A-Za-z]/;

/**
 * Replaces the HTML entities in a text ("&amp;", "&#8377;") with their characters. The package loads its table of all
 * entities at once, which takes a slow phone 12 ms, so it is only used for a text with a rare one.
 */
export const decodeEntities = (text: string): string =>
  RARE.test(text) ? decodeHTML(text) : text.replace(/&(\w+);/g, (entity, name) => COMMON[name] ?? entity);
