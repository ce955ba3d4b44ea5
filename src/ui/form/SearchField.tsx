import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '../AppText';
import { AppTextInput, type AppTextInputProps } from '../AppTextInput';
import { CloseIcon } from '../drawings/CloseIcon';
import { SearchIcon } from '../drawings/SearchIcon';
import { Touchable } from '../Touchable';
import { COLORS, FONTSIZE, SPACERS } from '../theme';
import { useText } from '../useText';

export const SEARCH_DELAY_MS = 300;

interface Props extends Omit<AppTextInputProps, 'style'> {
  /** Also its name for screen readers. */
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Hears the text once the retailer has paused for `delayMs`, and a cleared one at once. `usePagedList` and
   * `useRequest` need none: they take `value` as their query and wait by themselves.
   */
  onSearch?: (text: string) => void;
  delayMs?: number;
  hasClearIcon?: boolean;
  /** For a screen that has more to clear than the text: the icon always shows, and its press is heard here alone. */
  onClear?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The white search bar. */
export function SearchField({
  onChangeText,
  onSearch,
  delayMs = SEARCH_DELAY_MS,
  hasClearIcon = false,
  onClear,
  style,
  ...input
}: Props) {
  const text = useText();
  const [typed, setTyped] = useState<string | null>(null);
  // A text that the screen has replaced meanwhile is not searched for.
  const search = useEffectEvent(() => {
    setTyped(null);
    if (typed === input.value) onSearch?.(typed);
  });
  useEffect(() => {
    if (typed === null) return;
    const pause = setTimeout(() => search(), delayMs);
    return () => clearTimeout(pause);
  }, [typed, delayMs]);

  function type(changed: string) {
    if (onSearch) setTyped(changed);
    onChangeText(changed);
  }

  function clear() {
    setTyped(null);
    onChangeText('');
    onSearch?.('');
  }

  return (
    <View style={[styles.bar, style]}>
      <Lens />
      <AppTextInput
        aria-label={input.placeholder}
        returnKeyType="search"
        {...input}
        onChangeText={type}
        style={styles.input}
      />
      {(onClear || (hasClearIcon && input.value !== '')) && (
        <Touchable aria-label={text('CLEAR_SEARCH')} style={styles.clear} onPress={onClear ?? clear}>
          <CloseIcon width={18} height={18} />
        </Touchable>
      )}
    </View>
  );
}

/** Looks like the search bar, and opens the page that has one. */
export function SearchButton({
  placeholder,
  style,
  onPress,
}: Pick<Props, 'placeholder' | 'style'> & { onPress: () => void }) {
  return (
    <Touchable isPicture style={[styles.bar, style]} onPress={onPress}>
      <Lens />
      <AppText size="MD" color="BLACK_LIGHTER" numberOfLines={1} style={styles.placeholder}>
        {placeholder}
      </AppText>
    </Touchable>
  );
}

const Lens = () => <SearchIcon width={16} height={16} color={COLORS.BLACK_LIGHTER} />;

const styles = StyleSheet.create({
  bar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: SPACERS[3],
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
  },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    borderWidth: 0,
    borderRadius: 8,
    fontSize: FONTSIZE.MD,
    // The bar around it is the field that the retailer sees.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  placeholder: { flex: 1, paddingHorizontal: SPACERS[2] },
  clear: { width: 44, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
