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
  /** A toast has reported the failure. */
  | { kind: 'failed' }
  | { kind: 'ready'; contacts: PhoneContact[] };

/**
 * The phone's contacts. The hook asks for the permission when the screen opens. If the retailer grants it
 * later in the phone's settings, it notices that when the app comes back to the front.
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

  // One at a time, since the permission dialog itself sends the app to the background and back.
  const ask = () => runAlone('load', () => phone.askPermission().then(readIfGranted).catch(fail));
  const askAtFirst = useEffectEvent(ask);
  const lookAgain = useEffectEvent(() =>
    runAlone('load', async () => {
      // This check runs in the background, so a failure changes nothing.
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

  /** Asks for the permission again, or opens the phone's settings if the phone no longer shows the dialog. */
  async function turnOn() {
    if (book.kind !== 'denied') return;
    if (book.permission === 'denied') await ask();
    else if (!(await openAppSettings())) errorToast(currentText('PERMISSION_DENIED'), false);
  }

  return { book, turnOn };
}
