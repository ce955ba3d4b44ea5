/** Tells a browser the language of the page, so that a screen reader takes the right voice. Android has no such setting. */
export function setPageLanguage(_language: string): void {}
