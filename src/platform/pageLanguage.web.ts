export function setPageLanguage(language: string): void {
  document.documentElement.lang = language;
}
