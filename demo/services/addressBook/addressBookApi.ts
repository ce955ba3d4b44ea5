import { type Context, Hono } from 'hono';
import type { AddressBookEntry, ContactsPermission } from '@/platform/contacts';
import type { Demo } from '../../http/context';
import { kept } from '../../worlds/kept';
import type { World } from '../../worlds/world';
import { type Person, samplePeople } from './people';

const BOOK = '/outside/address-book';

interface Phone {
  people: Person[];
  permission: ContactsPermission;
  /** What the retailer will say to the phone's next questions. After these, they allow it. */
  answers: ContactsPermission[];
}

export const phoneOf = kept(
  (_: World): Phone => ({ people: samplePeople, permission: 'denied', answers: [] }),
);

/** What a browser reads in place of a phone's contacts. */
export const addressBookApi = new Hono<Demo>();

/** A phone shows no tokens to read its own contacts, so the browser names its shop. */
const phoneFrom = (c: Context<Demo>) =>
  phoneOf(c.get('worlds').ofShop(c.req.query('user') ?? '') ?? c.get('world'));

addressBookApi.get(`${BOOK}/permission`, (c) => c.json({ permission: phoneFrom(c).permission }));

/** Like Android, it doesn't ask once the permission is given, or refused for good. */
addressBookApi.post(`${BOOK}/permission`, (c) => {
  const phone = phoneFrom(c);
  if (phone.permission === 'denied') phone.permission = phone.answers.shift() ?? 'granted';
  return c.json({ permission: phone.permission });
});

addressBookApi.get(`${BOOK}/contacts`, (c) => {
  const { people, permission } = phoneFrom(c);
  if (permission !== 'granted') return c.json({ permission }, 403);
  const contacts = people.map(({ numbers, ...names }, person) => ({
    ...names,
    phones: numbers.map((number, index) => ({ id: `${person}-${index}`, number })),
  }));
  return c.json({ contacts: contacts satisfies AddressBookEntry[] });
});
