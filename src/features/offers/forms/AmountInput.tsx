import { FormField, Input } from '@/ui/form/FormField';
import { type AmountField, mayStand } from './formRules';

const MOST_DIGITS: Record<AmountField, number> = { spendAmount: 5, discountAmount: 3, offerPrice: 7 };

interface Props {
  field: AmountField;
  label: string;
  placeholder: string;
  value: string;
  onChange: (value: string) => void;
  disabled: boolean;
  isWrong?: boolean;
}

/** A field for whole rupees. */
export function AmountInput({ field, label, value, onChange, disabled, ...input }: Props) {
  const name = `${label} (₹)`;
  return (
    <FormField label={name}>
      <Input
        {...input}
        aria-label={name}
        keyboardType="phone-pad"
        // Android would cut off a longer amount that comes from a link or a stored offer.
        maxLength={Math.max(MOST_DIGITS[field], value.length)}
        editable={!disabled}
        value={value}
        onChangeText={(typed) => mayStand(field, typed, value) && onChange(typed)}
      />
    </FormField>
  );
}
