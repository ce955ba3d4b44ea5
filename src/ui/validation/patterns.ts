const LOCAL_RUN = '[^<>()\\[\\]\\\\.,;:\\s@"]+';

/** Parts of the patterns that a whole field has to match. Only ASCII letters and digits are allowed. */
export const validationPatterns = {
  number: '[0-9]',
  alphaNumeric: '[0-9a-zA-Z]',
  alpha: '[a-zA-Z]',
  deliveryRadius: '[0-9]{0,3}([.][0-9]{0,1})?',
  panCard: '[a-zA-Z]{5}[0-9]{4}[a-zA-Z]{1}',
  gstNumber: '[0-9]{2}[a-zA-Z]{5}[0-9]{4}[a-zA-Z]{1}[0-9]{1}[a-zA-Z]{1}[0-9a-zA-Z]{1}',
  price: '[0-9]{0,7}([.][0-9]{0,2})?',
  NonZeroNumber: '[1-9]{1}[0-9]',
  ifscCode: '[a-zA-Z]{4}[0-9a-zA-Z]{7}',
  email: [
    `(${LOCAL_RUN}([.]${LOCAL_RUN})*|"[^]+")`,
    '@',
    '(\\[[0-9]{1,3}[.][0-9]{1,3}[.][0-9]{1,3}[.][0-9]{1,3}\\]|([a-zA-Z0-9-]+[.])+[a-zA-Z]{2,})',
  ].join(''),
} as const;

export const matchesWhole = (pattern: string, text: string) => new RegExp(`^(?:${pattern})$`).test(text);
