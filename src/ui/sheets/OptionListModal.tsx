/*
 * Renders a list of items as radio rows inside a modal and reports the pressed one to the parent.
 * The selection isn't kept here: the parent passes it in, and a press goes through `choose`, which
 * calls the parent's two callbacks. The row styles are built once for the module and handed out
 * through a hook, so that other lists can look the same.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppModal, type AppModalProps } from '../AppModal';
import { AppText } from '../AppText';
import { RadioMarkIcon } from '../drawings/RadioMarkIcon';
import { commonStyles } from '../styles/commonStyles';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';

interface Props<Item extends { displayName: string }> extends Omit<AppModalProps, 'body'> {
  /** The field that identifies an item. */
  idField: keyof Item;
  /**
   * The values under `idField` must differ even as text, because they become React keys: 1 and '1'
   * would clash.
   */
  data: Item[];
  /**
   * Compared by its `idField` alone, so a copy of the item from another request still marks the
   * row.
   */
  selectedItem?: Item | null;
  /** Whether the selected item can be pressed again. */
  canChooseAgain?: boolean;
  onSelect: (item: Item) => void;
}

/** A modal to choose one item, such as a state or a document type. Closes after the choice. */
export function OptionListModal<Item extends { displayName: string }>({
  idField,
  data,
  selectedItem,
  canChooseAgain = false,
  onSelect,
  onClose,
  ...modal
}: Props<Item>) {
  const styles = useOptionListStyles();

  function choose(item: Item) {
    // The parent hears of the item before it is told to close. `RadioListSheet` does it the other
    // way round.
    onSelect(item);
    onClose();
  }

  const body = (
    <ScrollView role="radiogroup" style={listStyles.list}>
      {data.map((item) => {
        const isSelected = item[idField] === selectedItem?.[idField];
        return (
          <View key={String(item[idField])}>
            <Touchable
              role="radio"
              aria-checked={isSelected}
              disabled={isSelected && !canChooseAgain}
              style={styles.listItems}
              onPress={() => choose(item)}
            >
              <AppText style={listStyles.name}>{item.displayName}</AppText>
              <RadioMarkIcon selected={isSelected} ringColor={COLORS.GREY_LIGHT} />
            </Touchable>
            <View style={styles.divider} />
          </View>
        );
      })}
    </ScrollView>
  );
  // `modal` is spread after `animationType`, so a caller can replace the fade, but `onClose`,
  // `scrollsBody` and `body` come later and can't be replaced. The body has its own ScrollView,
  // hence `scrollsBody={false}`.
  return <AppModal animationType="fade" {...modal} onClose={onClose} scrollsBody={false} body={body} />;
}

const optionListStyles = StyleSheet.create({
  listItems: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingVertical: SPACERS[3],
    paddingHorizontal: SPACERS[4],
  },
  divider: { height: 1, marginLeft: SPACERS[4], backgroundColor: COLORS.GREY_LIGHT },
  flex1: commonStyles.flex1,
  backgroundColorWhite: commonStyles.backgroundColorWhite,
});

/** The styles of the options, also for lists outside of this modal. */
export const useOptionListStyles = () => optionListStyles;

/**
 * The list is as tall as its rows and shrinks, then scrolls, when there is less room. The name
 * takes the width that the radio mark leaves.
 */
const listStyles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  name: { flex: 1, marginRight: SPACERS[2] },
});
