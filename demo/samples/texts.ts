/** A text in each language of the app. */
export type Texts = Record<'en' | 'hi' | 'mr' | 'gu' | 'kn' | 'te', string>;

/** The text in the given language, or in English if there is none. */
export const inLanguage = (texts: Texts, language = 'en') =>
  Object.hasOwn(texts, language) ? texts[language as keyof Texts] : texts.en;
