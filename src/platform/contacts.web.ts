import type { AddressBook, BrowserAddressBook } from './contacts';

const ANSWER_WITHIN_MS = 30_000;

const EMPTY: AddressBook = {
  askPermission: async () => 'granted',
  readPermission: async () => 'granted',
  readEntries: async () => [],
};

/** Browsers have no contacts, so a server provides them and the answers to the permission requests. */
export function addressBook({ url, user }: BrowserAddressBook): AddressBook {
  if (!url) return EMPTY;

  async function ask(method: 'GET' | 'POST', subject: 'permission' | 'contacts') {
    const response = await fetch(`${url}/${subject}?${new URLSearchParams({ user })}`, {
      method,
      cache: 'no-store',
      signal: AbortSignal.timeout(ANSWER_WITHIN_MS),
    });
    if (!response.ok) throw new Error(`The address book answered ${response.status}`);
    return (await response.json())[subject];
  }

  return {
    askPermission: () => ask('POST', 'permission'),
    readPermission: () => ask('GET', 'permission'),
    readEntries: () => ask('GET', 'contacts'),
  };
}
