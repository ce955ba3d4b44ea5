import { ScrollView, StyleSheet } from 'react-native';
import type { CustomerTypeOption } from '@/core/api/types/customers';
import { AppText } from '@/ui/AppText';
import { TickIcon } from '@/ui/drawings/TickIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';

interface Props {
  options: CustomerTypeOption[];
  selectedType: string;
  onChoose: (option: CustomerTypeOption) => void;
}

export function CustomerTypeChips({ options, selectedType, onChoose }: Props) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {options.map((option) => {
        const isSelected = option.key === selectedType;
        return (
          <Touchable
            key={option.id}
            role="radio"
            aria-checked={isSelected}
            style={[styles.chip, isSelected && styles.selected]}
            onPress={() => onChoose(option)}
          >
            {isSelected && <TickIcon width={14} height={14} color={COLORS.BLUE} />}
            <AppText size="SM" weight="BOLD" color={isSelected ? 'BLUE' : 'BLACK_LIGHT'}>
              {option.label?.toUpperCase()}
            </AppText>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0, borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHTER },
  chips: { gap: SPACERS[2], paddingVertical: SPACERS[3], paddingHorizontal: SPACERS[4] },
  chip: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[1],
    paddingHorizontal: SPACERS[3],
    borderWidth: 1,
    borderRadius: 18,
    borderColor: COLORS.GREY_LIGHT,
  },
  selected: { borderColor: COLORS.BLUE, backgroundColor: COLORS.BLUE_LIGHTER },
});
