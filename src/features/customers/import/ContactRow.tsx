import type { PhoneContact } from '@/core/helpers/phoneContacts';
import { CheckedCircleIcon, UncheckedCircleIcon } from '../common/customerIcons';
import { firstLetterOf } from '../common/InitialsBadge';
import { PersonCheckRow } from '../common/PersonCheckRow';

interface Props {
  contact: PhoneContact;
  checked: boolean;
  onToggle: (contact: PhoneContact) => void;
}

export function ContactRow({ contact, checked, onToggle }: Props) {
  const name = contact.name.trim();
  return (
    <PersonCheckRow
      letters={firstLetterOf(name).toUpperCase()}
      name={name}
      phoneNumber={`+91 ${contact.phoneNumber}`}
      isChecked={checked}
      mark={checked ? <CheckedCircleIcon /> : <UncheckedCircleIcon />}
      onPress={() => onToggle(contact)}
    />
  );
}
