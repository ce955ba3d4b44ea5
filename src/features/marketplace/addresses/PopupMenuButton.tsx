import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { MoreIcon } from '../drawings/MoreIcon';

interface Props {
  actions: string[];
  onPress: (index: number) => void;
}

/** Three dots that open a short menu. */
export function PopupMenuButton({ actions, onPress }: Props) {
  const text = useText();
  const [isOpen, setIsOpen] = useState(false);

  function choose(index: number) {
    setIsOpen(false);
    onPress(index);
  }

  return (
    <>
      <Touchable aria-label={text('OTHER_OPTIONS')} style={styles.dots} onPress={() => setIsOpen(true)}>
        <MoreIcon />
      </Touchable>
      <AppModal
        show={isOpen}
        type={AppModalType.DIALOG}
        animationType="none"
        label={text('OTHER_OPTIONS')}
        onClose={() => setIsOpen(false)}
        body={actions.map((action, index) => (
          <Touchable key={action} style={styles.item} onPress={() => choose(index)}>
            <AppText size="MD" weight="BOLD">
              {action}
            </AppText>
          </Touchable>
        ))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  dots: { padding: 10, borderRadius: 22 },
  item: {
    justifyContent: 'center',
    minWidth: 200,
    minHeight: 52,
    paddingHorizontal: SPACERS[6],
    borderRadius: 10,
  },
});
