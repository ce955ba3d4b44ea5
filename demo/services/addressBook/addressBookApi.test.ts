import { ask, retailer } from '../../testing';
import type { WorldWish } from '../service';

async function phone(addressBook: WorldWish['addressBook']) {
  const { code, control } = await retailer({ addressBook });
  const at = (subject: string) => `/outside/address-book/${subject}?user=${code}`;
  return {
    control,
    permission: async (method: 'GET' | 'POST') => (await ask(method, at('permission'))).body.permission,
    contacts: () => ask('GET', at('contacts')),
  };
}

test('each question takes the next answer, looking takes none, and a refusal for good ends in the settings', async () => {
  const { permission, contacts, control } = await phone({ answers: ['denied', 'never ask again'] });
  expect(await permission('POST')).toBe('denied');
  expect(await permission('GET')).toBe('denied');
  expect(await permission('POST')).toBe('never ask again');
  expect(await permission('POST')).toBe('never ask again');
  expect((await contacts()).status).toBe(403);

  await control('PATCH', '', { addressBook: { permission: 'granted' } });
  expect(await permission('GET')).toBe('granted');
  expect((await contacts()).body.contacts).not.toHaveLength(0);
});

test('wished contacts come before the generated ones, and no two share a number', async () => {
  const asha = { givenName: 'Asha', numbers: ['+91 98765 43210'] };
  const { permission, contacts } = await phone({ contacts: [asha], generated: 3000 });
  expect(await permission('POST')).toBe('granted');
  const entries: { phones: [{ number: string }] }[] = (await contacts()).body.contacts;
  expect(entries[0]).toEqual({ givenName: 'Asha', phones: [{ id: '0-0', number: '+91 98765 43210' }] });
  expect(new Set(entries.map(({ phones }) => phones[0].number)).size).toBe(3001);
});
