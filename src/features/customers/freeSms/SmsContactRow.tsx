import type { CustomerRecord } from '@/core/api/types/customers';
import { CheckCircleIcon } from '@/ui/drawings/CheckCircleIcon';
import { RadioMarkIcon } from '@/ui/drawings/RadioMarkIcon';
import { firstLetterOf } from '@/ui/InitialsBadge';
import { COLORS } from '@/ui/theme';
import { PersonCheckRow } from '../common/PersonCheckRow';

interface Props {
  customer: CustomerRecord;
  isSelected: boolean;
  onChange: (isSelected: boolean, customer: CustomerRecord) => void;
}

export function SmsContactRow({ customer, isSelected, onChange }: Props) {
  const name = customer.name?.trim() ?? '';
  const mark = isSelected ? (
    <CheckCircleIcon width={20} height={20} />
  ) : (
    <RadioMarkIcon selected={false} ringColor={COLORS.BLACK_LIGHT} />
  );
  return (
    <PersonCheckRow
      letters={firstLetterOf(name) || 'X'}
      name={name || 'NA'}
      phoneNumber={customer.phoneNumber ?? ''}
      isChecked={isSelected}
      mark={mark}
      onPress={() => onChange(!isSelected, customer)}
    />
  );
}
