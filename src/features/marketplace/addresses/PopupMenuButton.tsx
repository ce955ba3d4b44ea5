import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { MoreIcon } from '../drawings/MoreIcon';

interface Props {
  /** What the actions are for: the menu opens in the middle of the page, away from its row. */
  subject: string;
  actions: string[];
  onPress: (index: number) => void;
}

/** Three dots that open a short menu. */
export function PopupMenuButton({ subject, actions, onPress }: Props) {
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
        heading={subject}
        style={{ modalContainer: styles.menu }}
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
  menu: { width: 260 },
  item: {
    justifyContent: 'center',
    minHeight: 52,
    paddingHorizontal: SPACERS[4],
    borderRadius: 10,
  },
});
