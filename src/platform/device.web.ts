import type { AndroidId, PhoneName } from './device';

const YEAR_S = 31_536_000;

function randomId(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(8));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

// Kept in a cookie, because signing out clears the local storage.
export const androidId: AndroidId = () => {
  const [, kept] = /(?:^|; )device=(\w+)/.exec(document.cookie) ?? [];
  const id = kept ?? randomId();
  // biome-ignore lint/suspicious/noDocumentCookie: the replacement is missing in many browsers
  document.cookie = `device=${id}; max-age=${YEAR_S}; path=/; SameSite=Strict`;
  return id;
};

export const phoneName: PhoneName = () => navigator.userAgent;
