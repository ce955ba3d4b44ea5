/**
 * What may be recorded of an address: where it leads, without the query and without the ids, phone numbers
 * and codes in its path.
 */
export function scrubAddress(address: string): string {
  const [place = ''] = address.split(/[?#]/);
  const [, origin = '', path = ''] = /^(\w+:\/\/[^/]*)?(.*)$/s.exec(place) ?? [];
  // A UPI id need not hold a digit.
  const parts = path
    .replace(/(\/unlink-vpa\/).+/s, '$1:id')
    .split('/')
    .map((part) => (/\d/.test(part) && !/^v\d$/.test(part) ? ':id' : part));
  return origin.replace(/\/\/.*@/, '//') + parts.join('/');
}

const ADDRESS = /(\w+:\/\/[^\s"')]+)/;
/** Of an address without its origin. */
const QUERY = /\?[^\s"')]*=[^\s"')]*/g;
/** Codes, phone and account numbers, identity numbers; and tokens, which are long and hold digits. */
const SECRET = /[\w.-]*\d{4,}[\w.-]*|(?=[\w.-]*\d)[\w.-]{20,}/g;

/** What may be recorded of a text that somebody else wrote, such as the message of an error. */
export function scrubText(text: string): string {
  const parts = text.split(ADDRESS).map((part, index) => {
    const isAddress = index % 2 === 1;
    return isAddress ? scrubAddress(part) : part.replace(QUERY, '').replace(SECRET, '…');
  });
  return parts.join('');
}
