import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PHONE_DIGITS } from '@/core/helpers/phoneDigits';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppModal } from '@/ui/AppModal';
import { Button } from '@/ui/Button';
import { FootBar } from '@/ui/FootBar';
import { TextField } from '@/ui/form/FormField';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import type { NumberRow } from './businessDetails';

const LONGEST_NAME = 30;

interface Props {
  registeredPhoneNumber: string;
  additionalNumber: NumberRow[];
  addNumber: (entry: Omit<NumberRow, 'id'>) => void;
  onClose: () => void;
}

/** Asks for an additional phone number. */
export function AddPhoneNumberModal({ registeredPhoneNumber, additionalNumber, addNumber, onClose }: Props) {
  const text = useText();
  const [name, setName] = useState('');
  const [phoneNumber, setPhoneNumber] = useState('');
  const [phoneNumberAlreadyAdded, setPhoneNumberAlreadyAdded] = useState(false);

  function changeNumber(typed: string) {
    setPhoneNumber(typed);
    setPhoneNumberAlreadyAdded(false);
  }

  function onSave() {
    trackTap({ button: buttonNames.ADD_ANOTHER_PHONE_NO, screen: screenNames.BUSINESS_DETAILS });
    const known = [registeredPhoneNumber, ...additionalNumber.map((row) => row.phoneNumber)];
    if (known.includes(phoneNumber)) return setPhoneNumberAlreadyAdded(true);
    addNumber({ name, phoneNumber });
    onClose();
  }

  const body = (
    <>
      <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
        <TextField
          label={text('CONTACT_NAME')}
          placeholder="e.g. Raju Delivery Boy"
          autoCapitalize="words"
          maxLength={LONGEST_NAME}
          value={name}
          onChangeText={setName}
        />
        <TextField
          label={text('CONTACT_PHONE_NUMBER')}
          placeholder={text('PHONE_NUMBER_PLACEHOLDER')}
          keyboardType="phone-pad"
          holds="phone number"
          value={phoneNumber}
          error={phoneNumberAlreadyAdded ? text('PHONE_NUMBER_IS_ALREADY_ADDED') : null}
          onChangeText={changeNumber}
        />
      </ScrollView>
      <FootBar>
        <Button
          label={text('SAVE_BTN').toUpperCase()}
          disabled={name.trim() === '' || phoneNumber.length < PHONE_DIGITS}
          onPress={onSave}
        />
      </FootBar>
    </>
  );
  return <AppModal heading={text('ADDITIONAL_PHONE_NUMBER')} closeButton onClose={onClose} body={body} />;
}

const styles = StyleSheet.create({ form: { gap: SPACERS[4], padding: SPACERS[4] } });
