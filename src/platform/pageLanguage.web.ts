import type * as phone from './pageLanguage';

export const setPageLanguage: typeof phone.setPageLanguage = (language) => {
  document.documentElement.lang = language;
};
