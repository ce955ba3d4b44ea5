import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { PhoneContact } from '@/core/helpers/phoneContacts';
import { PHONE_DIGITS } from '@/core/helpers/phoneDigits';
import { AppModal } from '@/ui/AppModal';
import { Button } from '@/ui/Button';
import { TextField } from '@/ui/form/FormField';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

export type Shopkeeper = Pick<PhoneContact, 'name' | 'phoneNumber'>;

interface Props {
  show: boolean;
  onAdd: (shopkeeper: Shopkeeper) => void;
  onClose: () => void;
}

/** A form for a shopkeeper who isn't in the phone's contacts. It keeps its text when it is closed. */
export function NewShopkeeperForm({ show, onAdd, onClose }: Props) {
  const text = useText();
  const [name, setName] = useState('');
  const [phoneNumber, setPhoneNumber] = useState('');

  const body = (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
      <TextField
        label={text('SHOPKEEPER_NAME')}
        placeholder={text('SHOPKEEPER_FULL_NAME')}
        autoCapitalize="words"
        maxLength={30}
        value={name}
        onChangeText={setName}
      />
      <TextField
        label={text('SHOPKEEPERS_PHONE_NUMBER')}
        placeholder={text('ENTER_SHOPKEEPERS_PHONE')}
        keyboardType="phone-pad"
        holds="phone number"
        value={phoneNumber}
        onChangeText={setPhoneNumber}
      />
      <Button
        label={text('ADD_SHOPKEEPER')}
        disabled={name === '' || phoneNumber.length !== PHONE_DIGITS}
        onPress={() => onAdd({ name, phoneNumber })}
      />
    </ScrollView>
  );
  return (
    <AppModal
      show={show}
      animationType="fade"
      heading={text('ADD_NEW_SHOPKEEPER')}
      closeButton
      onClose={onClose}
      body={body}
    />
  );
}

const styles = StyleSheet.create({ fields: { gap: SPACERS[4], padding: SPACERS[4] } });
