import type { AddressBookEntry } from '@/platform/contacts';
import { PHONE_DIGITS, phoneDigits } from './phoneDigits';

export interface PhoneContact {
  /** The id of the number's entry in the phone's contacts. */
  id: string;
  /** Given name and family name with a space in between. Either may be empty. */
  name: string;
  /** Ten digits. */
  phoneNumber: string;
}

/**
 * One contact for each Indian phone number, named after the first person who has it, sorted by name. Numbers of other
 * countries and those with an extension are left out: their last ten digits belong to strangers.
 */
export function phoneContacts(entries: AddressBookEntry[]): PhoneContact[] {
  const byNumber = new Map<string, PhoneContact>();
  for (const { givenName, familyName, phones } of entries) {
    const name = `${givenName ?? ''} ${familyName ?? ''}`;
    for (const { id, number } of phones ?? []) {
      const phoneNumber = phoneDigits(number ?? '');
      if (phoneNumber?.length === PHONE_DIGITS && !byNumber.has(phoneNumber))
        byNumber.set(phoneNumber, { id, name, phoneNumber });
    }
  }
  // Upper-case each name once, not in every comparison: there may be thousands of contacts.
  return Array.from(byNumber.values(), (contact) => ({ contact, key: contact.name.toUpperCase() }))
    .sort((a, b) => Number(a.key > b.key) - Number(a.key < b.key))
    .map(({ contact }) => contact);
}

/** The contacts whose name or number contains the text, in any letter case. */
export function searchContacts(contacts: PhoneContact[], searchText: string): PhoneContact[] {
  if (!searchText) return contacts;
  const wanted = searchText.toUpperCase();
  return contacts.filter(
    ({ name, phoneNumber }) => name.toUpperCase().includes(wanted) || phoneNumber.includes(wanted),
  );
}
