import { Contact, ContactField, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';

/** After "never ask again" the permission can be granted only in the phone's settings. */
export type ContactsPermission = 'granted' | 'denied' | 'never ask again';

/** A contact of the phone. Numbers are as the retailer has typed them. */
export interface AddressBookEntry {
  givenName?: string | null;
  familyName?: string | null;
  phones?: { id: string; number?: string | null }[] | null;
}

/** Every function may reject. */
export interface AddressBook {
  askPermission(): Promise<ContactsPermission>;
  /** Reads the permission without asking for it. */
  readPermission(): Promise<ContactsPermission>;
  readEntries(): Promise<AddressBookEntry[]>;
}

/** The server and the user from whom a browser gets contacts, since it has none. */
export interface BrowserAddressBook {
  url: string;
  user: string;
}

function permissionOf(answer: { granted: boolean; canAskAgain: boolean }): ContactsPermission {
  if (answer.granted) return 'granted';
  return answer.canAskAgain ? 'denied' : 'never ask again';
}

export function addressBook(_inBrowser: BrowserAddressBook): AddressBook {
  return {
    askPermission: async () => permissionOf(await requestPermissionsAsync()),
    readPermission: async () => permissionOf(await getPermissionsAsync()),
    // Reads only these fields in one query. Reading contacts one by one takes minutes on a cheap phone.
    readEntries: () =>
      Contact.getAllDetails([ContactField.GIVEN_NAME, ContactField.FAMILY_NAME, ContactField.PHONES]),
  };
}
