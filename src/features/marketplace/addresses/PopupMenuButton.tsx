import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { MoreIcon } from '../drawings/MoreIcon';

interface Props {
  /** The menu's heading. The menu opens in the middle of the page, so it has to name the row it belongs to. */
  subject: string;
  actions: string[];
  onPress: (index: number) => void;
}

/** A three-dot button that opens a short menu. */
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
