import { useDeferredValue, useState } from 'react';
import { type PhoneContact, searchContacts } from '@/core/helpers/phoneContacts';
import { buttonNames } from '@/core/services/eventNames';
import { trackImportTap } from './useAddCustomers';

/** The search in the phone's contacts, and their selection. All start selected; the state holds those that aren't. */
export function useContactChoice(allContacts: PhoneContact[]) {
  const [searchText, search] = useState('');
  const [leftOut, setLeftOut] = useState<ReadonlySet<string>>(new Set());
  // Typing stays smooth with thousands of contacts: the list may update a moment after the search field.
  const shownSearch = useDeferredValue(searchText);
  const contacts = searchContacts(allContacts, shownSearch);
  const selected = allContacts.filter(({ phoneNumber }) => !leftOut.has(phoneNumber));
  const offersNone =
    selected.length === contacts.length && contacts.every(({ phoneNumber }) => !leftOut.has(phoneNumber));

  function toggle({ phoneNumber }: PhoneContact) {
    trackImportTap(buttonNames.TOGGLE_SELECT_CUSTOMERS);
    setLeftOut((last) => {
      const next = new Set(last);
      if (!next.delete(phoneNumber)) next.add(phoneNumber);
      return next;
    });
  }

  /** Selects the contacts that the search shows; the others stay as they are. */
  function toggleAll() {
    trackImportTap(offersNone ? buttonNames.UNSELECT_ALL_CUSTOMERS : buttonNames.SELECT_ALL_CUSTOMERS);
    const next = new Set(offersNone ? allContacts.map(({ phoneNumber }) => phoneNumber) : leftOut);
    if (!offersNone) for (const { phoneNumber } of contacts) next.delete(phoneNumber);
    setLeftOut(next);
  }

  return { searchText, shownSearch, search, contacts, selected, leftOut, offersNone, toggle, toggleAll };
}
