import type { AddressBookEntry } from '@/platform/contacts';

export interface PhoneContact {
  /** Of the number's entry in the phone. */
  id: string;
  /** The given name, a space and the family name, either of which may be empty. */
  name: string;
  /** Ten digits. */
  phoneNumber: string;
}

const DIGITS = 10;

/** One contact for each number of ten digits, under the first person who has it, sorted by name. */
export function phoneContacts(entries: AddressBookEntry[]): PhoneContact[] {
  const byNumber = new Map<string, PhoneContact>();
  for (const { givenName, familyName, phones } of entries) {
    const name = `${givenName ?? ''} ${familyName ?? ''}`;
    for (const { id, number } of phones ?? []) {
      const phoneNumber = (number ?? '').replace(/\D/g, '').slice(-DIGITS);
      if (phoneNumber.length === DIGITS && !byNumber.has(phoneNumber))
        byNumber.set(phoneNumber, { id, name, phoneNumber });
    }
  }
  // Each name is put in capitals once, not at each of its comparisons: there may be thousands.
  return Array.from(byNumber.values(), (contact) => ({ contact, key: contact.name.toUpperCase() }))
    .sort((a, b) => Number(a.key > b.key) - Number(a.key < b.key))
    .map(({ contact }) => contact);
}

/** The contacts that have the text in their name, whatever its case, or in their number. */
export function searchContacts(contacts: PhoneContact[], searchText: string): PhoneContact[] {
  if (!searchText) return contacts;
  const wanted = searchText.toUpperCase();
  return contacts.filter(
    ({ name, phoneNumber }) => name.toUpperCase().includes(wanted) || phoneNumber.includes(wanted),
  );
}
