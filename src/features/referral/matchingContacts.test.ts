/*
 * Checks which field is searched for a given text, and that the text is taken literally and
 * without regard to case.
 */
import { matchingContacts } from './matchingContacts';

/**
 * Each contact has digits in its name too, so a search in the wrong field would give other ids.
 */
const contacts = [
  { id: '1', name: 'Asha (Shop 98)', phoneNumber: '7000000001' },
  { id: '2', name: 'Route 00', phoneNumber: '9809876543' },
];

test.each([
  ['', ['1', '2']],
  ['98', ['2']],
  ['098', ['2']],
  ['00', ['2']],
  ['asha (', ['1']],
  ['.*', []],
])('"%s" finds %j', (searchText, ids) => {
  expect(matchingContacts(contacts, searchText).map(({ id }) => id)).toEqual(ids);
});
