/** Removes private data from an address for logs: the query, and ids, phone numbers and codes in the path. */
export function scrubAddress(address: string): string {
  const [place = ''] = address.split(/[?#]/);
  const [, origin = '', path = ''] = /^(\w+:\/\/[^/]*)?(.*)$/s.exec(place) ?? [];
  // A UPI id may have no digit, so the rule below wouldn't find it.
  const parts = path
    .replace(/(\/unlink-vpa\/).+/s, '$1:id')
    .split('/')
    .map((part) => (/\d/.test(part) && !/^v\d$/.test(part) ? ':id' : part));
  return origin.replace(/\/\/.*@/, '//') + parts.join('/');
}

const ADDRESS = /(\w+:\/\/[^\s"')]+)/;
/** The query of an address without its origin. */
const QUERY = /\?[^\s"')]*=[^\s"')]*/g;
/** Codes, phone, account and identity numbers, and tokens, which are long and contain digits. */
const SECRET = /[\w.-]*\d{4,}[\w.-]*|(?=[\w.-]*\d)[\w.-]{20,}/g;

/** Removes private data from a text for logs, such as an error message. */
export function scrubText(text: string): string {
  const parts = text.split(ADDRESS).map((part, index) => {
    const isAddress = index % 2 === 1;
    return isAddress ? scrubAddress(part) : part.replace(QUERY, '').replace(SECRET, '…');
  });
  return parts.join('');
}
