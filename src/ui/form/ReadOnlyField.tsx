import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { COLORS, SPACERS } from '../theme';
import { FormField } from './FormField';

/** A read-only value. Uses a text instead of an input, so that a long value can wrap. */
export function ReadOnlyField({ label, value }: { label: string; value?: string | null }) {
  return (
    <FormField label={label}>
      <View style={styles.box}>
        <AppText size="MD" color="BLACK_LIGHTER">
          {value}
        </AppText>
      </View>
    </FormField>
  );
}

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    minHeight: 48,
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[3],
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.GREY_LIGHT2,
  },
});
