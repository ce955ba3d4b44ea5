import type { PhoneContact } from '@/core/helpers/phoneContacts';

/** A text that begins as a number other than 0 is looked for in the numbers, any other in the names. */
export function matchingContacts(contacts: PhoneContact[], searchText: string): PhoneContact[] {
  const field = Number.parseInt(searchText, 10) ? 'phoneNumber' : 'name';
  const wanted = searchText.toUpperCase();
  return contacts.filter((contact) => contact[field].toUpperCase().includes(wanted));
}
