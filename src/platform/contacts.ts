import { Contact, ContactField, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';

/** After "never ask again" only the phone's settings give the permission. */
export type ContactsPermission = 'granted' | 'denied' | 'never ask again';

/** A person as the phone keeps them. Numbers are as they were typed. */
export interface AddressBookEntry {
  givenName?: string | null;
  familyName?: string | null;
  phones?: { id: string; number?: string | null }[] | null;
}

/** Each of these may fail. */
export interface AddressBook {
  askPermission(): Promise<ContactsPermission>;
  /** The permission as it stands; the retailer sees no question. */
  readPermission(): Promise<ContactsPermission>;
  readEntries(): Promise<AddressBookEntry[]>;
}

/** Where a browser, which has no contacts, finds those of a user. */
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
    // One query for these fields alone: asking contact by contact takes a cheap phone minutes.
    readEntries: () =>
      Contact.getAllDetails([ContactField.GIVEN_NAME, ContactField.FAMILY_NAME, ContactField.PHONES]),
  };
}
