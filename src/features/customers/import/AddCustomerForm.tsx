import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { NewCustomer } from '@/core/api/types/customers';
import { PHONE_DIGITS } from '@/core/helpers/phoneDigits';
import { Button } from '@/ui/Button';
import { TextField } from '@/ui/form/FormField';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { prefill } from './prefill';

interface Props {
  searchText: string;
  isAdding: boolean;
  onSubmit: (customer: NewCustomer) => void;
}

/** One customer, typed by hand. */
export function AddCustomerForm({ searchText, isAdding, onSubmit }: Props) {
  const text = useText();
  const [customer, setCustomer] = useState(() => prefill(searchText));
  const isComplete = customer.name !== '' && customer.phoneNumber.length === PHONE_DIGITS;

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      <TextField
        label={text('CUSTOMER_NAME')}
        placeholder={text('FULL_CUSTOMER_NAME')}
        maxLength={30}
        autoCapitalize="words"
        value={customer.name}
        onChangeText={(name) => setCustomer({ ...customer, name })}
      />
      <TextField
        label={text('CUSTOMER_PHONE_NUMBER')}
        placeholder={text('CUSTOMER_PHONE_NUMBER')}
        holds="phone number"
        keyboardType="phone-pad"
        value={customer.phoneNumber}
        onChangeText={(phoneNumber) => setCustomer({ ...customer, phoneNumber })}
      />
      <Button
        color={isComplete ? 'GREEN' : 'GREY'}
        label={text('ADD_CUSTOMER')}
        disabled={!isComplete}
        isBusy={isAdding}
        onPress={() => onSubmit(customer)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ form: { gap: SPACERS[5], padding: SPACERS[4] } });
