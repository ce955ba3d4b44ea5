import type { LanguageCode } from '@/core/texts';

export interface Language {
  id: number;
  code: LanguageCode;
  value: LanguageCode;
  /** The language's name in its own script. */
  title: string;
  /** The language's name in English. */
  nativeTitle: string;
  /** A short name, for `LanguageSwitcher`. */
  displayText: string;
}

const language = (
  id: number,
  code: LanguageCode,
  title: string,
  nativeTitle: string,
  displayText = title,
): Language => ({ id, code, value: code, title, nativeTitle, displayText });

/** The app's languages, in the order of the pickers. */
export const languages = [
  language(1, 'en', 'English', 'English', 'Eng'),
  language(2, 'hi', 'हिंदी', 'Hindi'),
  language(3, 'mr', 'मराठी', 'Marathi'),
  language(4, 'gu', 'ગુજરાતી', 'Gujarati'),
  language(5, 'kn', 'ಕನ್ನಡ', 'Kannada'),
  language(6, 'te', 'తెలుగు', 'Telugu'),
];
