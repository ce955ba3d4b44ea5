import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/helpers/numbers';
import { AppText } from '@/ui/AppText';
import { AppTextInput } from '@/ui/AppTextInput';
import { SPACERS } from '@/ui/theme';

interface Props {
  label: string;
  placeholder: string;
  value: string;
  textLimit: number | string | undefined;
  onChangeText: (text: string) => void;
}

/** How many of the allowed letters a text has: "07/25". The server may send a text that is longer than allowed. */
function letterCount(text: string, textLimit: number | string): string {
  if (text.length > Number(textLimit)) return `${textLimit}/${textLimit}`;
  return `${formatNumber(text.length)}/${textLimit}`;
}

/** The input for one text of a card, with its letter count. */
export function CardTextInput({ label, placeholder, value, textLimit = '', onChangeText }: Props) {
  const maxLength = Number.parseInt(String(textLimit), 10) || undefined;
  return (
    <View>
      <View style={styles.heading}>
        <AppText size="SM" style={styles.label}>
          {label}
        </AppText>
        {maxLength && <AppText size="SM">{letterCount(value, textLimit)}</AppText>}
      </View>
      <AppTextInput
        aria-label={label}
        placeholder={placeholder}
        value={value}
        maxLength={maxLength}
        onChangeText={onChangeText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: SPACERS[2], marginBottom: SPACERS[1] },
  label: { flex: 1 },
});
