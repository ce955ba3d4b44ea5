import { phoneContacts } from './phoneContacts';

const person = (givenName: string | null, familyName: string | null, ...numbers: (string | null)[]) => ({
  givenName,
  familyName,
  phones: numbers.map((number, index) => ({ id: `${givenName}-${index}`, number })),
});

test('each Indian number is there once, with the first who has it, and no other number as if it were one', () => {
  expect(
    phoneContacts([
      person('Ravi', 'Rao', '+91 98765 43210', null, '(080) 2345-6789'),
      person('Asha', 'Jain', '098765-43210', '987654321'),
      person('Tom', 'Hill', '+44 7911 123456', '98765 43210 ext 12'),
      { givenName: 'No number' },
    ]),
  ).toEqual([
    { id: 'Ravi-0', name: 'Ravi Rao', phoneNumber: '9876543210' },
    { id: 'Ravi-2', name: 'Ravi Rao', phoneNumber: '8023456789' },
  ]);
});

test('names are sorted whatever their case, equal ones as the phone has them, and a missing part is empty', () => {
  const contacts = phoneContacts([
    person('Zoya', null, '9000000001'),
    person('asha', 'jain', '9000000002'),
    person(null, null, '9000000003'),
    person('Asha', 'Jain', '9000000004'),
  ]);
  expect(contacts.map(({ name }) => name)).toEqual([' ', 'asha jain', 'Asha Jain', 'Zoya ']);
});
