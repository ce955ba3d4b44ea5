import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { ChevronDownIcon } from '@/ui/drawings/ChevronDownIcon';
import { commonStyles } from '@/ui/styles/commonStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

const FOLDED_ROWS = 2;

interface Props {
  isExpanded: boolean;
  onToggle: () => void;
  turnsChevron?: boolean;
  children: ReactElement[];
}

/** The first rows of a section, with a button that shows the rest. */
export function FoldedRows({ isExpanded, onToggle, turnsChevron = true, children: rows }: Props) {
  const text = useText();
  return (
    <>
      {isExpanded ? rows : rows.slice(0, FOLDED_ROWS)}
      {rows.length > FOLDED_ROWS && (
        <Touchable aria-expanded={isExpanded} style={styles.toggle} onPress={onToggle}>
          <AppText size="MD" weight="BOLD" color="BLUE">
            {text(isExpanded ? 'VIEW_LESS' : 'VIEW_MORE')}
          </AppText>
          <View style={isExpanded && turnsChevron && commonStyles.rotate180}>
            <ChevronDownIcon width={18} height={18} color={COLORS.BLUE} />
          </View>
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[1],
    minHeight: 44,
  },
});
