import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { OUTSIDE_SERVICES } from '@/core/config';
import { errorToast } from '@/core/helpers/errorToast';
import { type PhoneContact, phoneContacts } from '@/core/helpers/phoneContacts';
import { useMain } from '@/core/state/hooks';
import { currentText } from '@/core/texts/currentText';
import { addressBook, type ContactsPermission } from '@/platform/contacts';
import { openAppSettings } from '@/platform/links';
import { useIsOpen } from './useIsOpen';
import { useOneAtATime } from './useOneAtATime';

export type PhoneBook =
  | { kind: 'loading' }
  | { kind: 'denied'; permission: Exclude<ContactsPermission, 'granted'> }
  /** The retailer has had the error toast. */
  | { kind: 'failed' }
  | { kind: 'ready'; contacts: PhoneContact[] };

/**
 * The phone's contacts. The permission is asked for when the screen opens; one that the retailer gives later in
 * the phone's settings is noticed when the app comes back to the front.
 */
export function usePhoneContacts() {
  const [book, setBook] = useState<PhoneBook>({ kind: 'loading' });
  const user = useMain((main) => String(main.profile?.code ?? ''));
  const isOpen = useIsOpen();
  const { runAlone } = useOneAtATime<'load'>();
  const phone = addressBook({ url: OUTSIDE_SERVICES.addressBook, user });

  async function readIfGranted(permission: ContactsPermission) {
    if (!isOpen.current) return;
    if (permission !== 'granted') return setBook({ kind: 'denied', permission });
    setBook({ kind: 'loading' });
    setBook({ kind: 'ready', contacts: phoneContacts(await phone.readEntries()) });
  }

  function fail() {
    if (!isOpen.current) return;
    setBook({ kind: 'failed' });
    errorToast();
  }

  // One at a time, since the phone's question itself takes the app from the front and brings it back.
  const ask = () => runAlone('load', () => phone.askPermission().then(readIfGranted).catch(fail));
  const askAtFirst = useEffectEvent(ask);
  const lookAgain = useEffectEvent(() =>
    runAlone('load', async () => {
      // Nobody waits for this answer: without one, all stays as it is.
      const permission = await phone.readPermission().catch(() => null);
      if (permission) await readIfGranted(permission).catch(fail);
    }),
  );

  useEffect(() => {
    askAtFirst();
  }, []);

  const isDenied = book.kind === 'denied';
  useEffect(() => {
    if (!isDenied) return;
    const listener = AppState.addEventListener('change', (state) => state === 'active' && lookAgain());
    return () => listener.remove();
  }, [isDenied]);

  /** Asks again, or opens the phone's settings when the phone won't ask any more. */
  async function turnOn() {
    if (book.kind !== 'denied') return;
    if (book.permission === 'denied') await ask();
    else if (!(await openAppSettings())) errorToast(currentText('PERMISSION_DENIED'), false);
  }

  return { book, turnOn };
}
