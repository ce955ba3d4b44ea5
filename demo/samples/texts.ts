/** A text in each language of the app. */
export type Texts = Record<'en' | 'hi' | 'mr' | 'gu' | 'kn' | 'te', string>;

/** The text in that language, else in English. */
export const inLanguage = (texts: Texts, language = 'en') =>
  Object.hasOwn(texts, language) ? texts[language as keyof Texts] : texts.en;
