import type { PhoneContact } from '@/core/helpers/phoneContacts';

/** Searches the phone numbers if the text begins with a number other than 0, otherwise the names. */
export function matchingContacts(contacts: PhoneContact[], searchText: string): PhoneContact[] {
  const field = Number.parseInt(searchText, 10) ? 'phoneNumber' : 'name';
  const wanted = searchText.toUpperCase();
  return contacts.filter((contact) => contact[field].toUpperCase().includes(wanted));
}
