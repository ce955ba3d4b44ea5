import type { PhoneContact } from '@/core/helpers/phoneContacts';
import { firstLetterOf } from '@/ui/InitialsBadge';
import { CheckedCircleIcon, UncheckedCircleIcon } from '../common/customerIcons';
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
