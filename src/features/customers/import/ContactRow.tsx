import type { PhoneContact } from '@/core/helpers/phoneContacts';
import { RadioMarkIcon } from '@/ui/drawings/RadioMarkIcon';
import { COLORS } from '@/ui/theme';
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
      mark={<RadioMarkIcon selected={checked} color={COLORS.GREEN} />}
      onPress={() => onToggle(contact)}
    />
  );
}
