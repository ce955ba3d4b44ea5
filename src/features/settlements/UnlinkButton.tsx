import { StyleSheet } from 'react-native';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Spinner } from '@/ui/Spinner';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { UnlinkIcon } from './drawings/UnlinkIcon';

export function UnlinkButton({ isBusy, onPress }: { isBusy: boolean; onPress: () => void }) {
  const text = useText();
  return (
    <OutlinedButton
      isLarge
      color="RED"
      label={text('UNLINK_ACCOUNT').toUpperCase()}
      icon={
        isBusy ? <Spinner size={16} color="RED" /> : <UnlinkIcon width={20} height={20} color={COLORS.RED} />
      }
      disabled={isBusy}
      style={isBusy && styles.faded}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ faded: { opacity: 0.5 } });
