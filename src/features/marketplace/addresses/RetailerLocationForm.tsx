import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { ErrorLine, TextField } from '@/ui/form/FormField';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { LOCATION_FIELDS } from './locationValues';
import { type LocationChange, useLocationForm } from './useLocationForm';

const PINCODE = { holds: 'one word', keyboardType: 'phone-pad', maxLength: 6 } as const;

/** Adds, edits or deletes a delivery address. A new address starts with a check whether the brand delivers there. */
export function RetailerLocationForm(props: LocationChange & { onSuccessCallback: () => void }) {
  const text = useText();
  const styles = useRetailerLocationFormStyles();
  const form = useLocationForm(props, props.onSuccessCallback);
  const isDelete = props.editType === 'DELETE';

  const question = (
    <View style={styles.fields}>
      <AppText weight="BLACK" align="center">
        Delete Address?
      </AppText>
      <AppText size="MD" align="center">
        Are you sure you want to remove this address? This action cannot be undone.
      </AppText>
    </View>
  );

  const check = (
    <>
      <AppText weight="BLACK">Check Pincode Serviceability</AppText>
      <TextField
        {...PINCODE}
        placeholder="Pincode"
        value={form.values.pincode}
        onChangeText={(typed) => form.type('pincode', typed)}
      />
      <Button
        color="BLUE"
        label="CHECK"
        disabled={form.values.pincode === ''}
        isBusy={form.pincode === 'checking'}
        onPress={form.checkPincode}
      />
      <ErrorLine error={form.pincode === 'not served' ? text('PINCODE_NOT_SERVICEABLE') : null} />
    </>
  );

  const fields = LOCATION_FIELDS.map(([field, placeholder]) => (
    <TextField
      key={field}
      // In a filled field the placeholder is hidden, so each field has a label too.
      label={field === 'pincode' ? 'Pincode' : placeholder}
      placeholder={placeholder}
      maxLength={100}
      {...(field === 'pincode' && PINCODE)}
      editable={form.isEditable && (field !== 'pincode' || props.editType === 'EDIT')}
      value={form.values[field]}
      onChangeText={(typed) => form.type(field, typed)}
    />
  ));

  return (
    <>
      {isDelete ? (
        question
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
          {form.pincode === 'served' ? fields : check}
        </ScrollView>
      )}
      <View style={styles.foot}>
        <Button
          color={isDelete ? 'RED' : 'BLUE'}
          label={text(isDelete ? 'DELETE' : 'SUBMIT').toUpperCase()}
          disabled={!form.canSubmit}
          isBusy={form.isSubmitting}
          onPress={form.submit}
        />
        <ErrorLine error={form.error} />
      </View>
    </>
  );
}

const looks = StyleSheet.create({
  fields: { gap: SPACERS[3], padding: SPACERS[4] },
  foot: { gap: SPACERS[2], padding: SPACERS[4], borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
});
const useRetailerLocationFormStyles = () => looks;
