import type { ContactsPermission } from '@/platform/contacts';
import { Refusal } from '../../http/refusals';
import type { Service } from '../service';
import { addressBookApi, phoneOf } from './addressBookApi';
import { generatedPeople, type Person } from './people';

declare module '../service' {
  interface WorldWish {
    addressBook?: {
      /** These two take the place of the sample's contacts, alone or together. */
      contacts?: Person[];
      generated?: number;
      /** What the retailer says to the next questions; they are asked again even if they had allowed it. */
      answers?: ContactsPermission[];
      /** As the retailer sets it in the phone's settings. */
      permission?: ContactsPermission;
    };
  }
}

const PERMISSIONS: ContactsPermission[] = ['granted', 'denied', 'never ask again'];
const MAX_GENERATED = 20_000;

/** The retailer's phone, for a browser that has no contacts of its own. */
export const addressBook: Service = {
  api: [addressBookApi],
  changeWorld(world, wish) {
    const { contacts, generated, answers, permission } = wish.addressBook ?? {};
    if (![answers ?? [], permission ?? []].flat().every((each) => PERMISSIONS.includes(each)))
      throw new Refusal(400, `A permission is one of: ${PERMISSIONS.join(', ')}`);
    if (contacts && !(Array.isArray(contacts) && contacts.every((person) => Array.isArray(person?.numbers))))
      throw new Refusal(400, 'Each contact needs its list of numbers');

    const phone = phoneOf(world);
    if (contacts || generated !== undefined)
      phone.people = [...(contacts ?? []), ...generatedPeople(Math.min(generated ?? 0, MAX_GENERATED))];
    if (answers) {
      phone.answers = [...answers];
      phone.permission = 'denied';
    }
    if (permission) phone.permission = permission;
  },
};
