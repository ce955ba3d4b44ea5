import { StyleSheet } from 'react-native';
import { CloseIcon } from '@/ui/drawings/CloseIcon';
import { Touchable } from '@/ui/Touchable';
import { useText } from '@/ui/useText';

/** The X at the top right of a dialog. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  const text = useText();
  return (
    <Touchable aria-label={text('CLOSE')} style={styles.button} onPress={onPress}>
      <CloseIcon />
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end', padding: 10, borderRadius: 22 } });
