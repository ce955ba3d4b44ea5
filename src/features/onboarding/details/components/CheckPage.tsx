import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { CloseIcon } from '@/ui/drawings/CloseIcon';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  show: boolean;
  title: string;
  onClose: () => void;
  children: ReactNode;
}

const stay = () => undefined;

/**
 * A full-screen page for a document check. The back button doesn't close it, since a slip would break off the
 * check.
 */
export function CheckPage({ show, title, onClose, children }: Props) {
  const text = useText();
  return (
    <AppModal
      show={show}
      onClose={stay}
      animationType="fade"
      heading={
        <View style={styles.row}>
          <AppText weight="BLACK" role="heading" aria-level={2} style={styles.title}>
            {title}
          </AppText>
          <Touchable aria-label={text('CLOSE')} onPress={onClose}>
            <CloseIcon />
          </Touchable>
        </View>
      }
      body={children}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  title: { flex: 1 },
});
