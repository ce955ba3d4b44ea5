import { StyleSheet } from 'react-native';
import { formatNumber } from '@/core/helpers/numbers';
import { AppText } from '@/ui/AppText';
import { useText } from '@/ui/useText';

interface Props {
  size: string;
  /** In rupees. Not shown if it is 0. */
  saving: number;
  isPale?: boolean;
}

/** The heading of a pack in a sheet: its size and what a customer saves. */
export function PackLabel({ size, saving, isPale = false }: Props) {
  const text = useText();
  return (
    <AppText weight="BOLD" color={isPale ? 'BLACK_LIGHTER' : 'BLACK'} style={styles.label}>
      {size !== '' && saving > 0 ? `${size}  ·  ` : size}
      {saving > 0 && (
        <AppText size="MD" weight="BOLD" color={isPale ? 'BLACK_LIGHTER' : 'PINK'}>
          {`₹${formatNumber(saving)} ${text('OFF').toUpperCase()}`}
        </AppText>
      )}
    </AppText>
  );
}

const styles = StyleSheet.create({ label: { flex: 1 } });
