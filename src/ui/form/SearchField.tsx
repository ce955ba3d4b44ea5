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
  /** Also the name for screen readers. */
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Called with the text after a pause of `delayMs` in the typing, and at once for a cleared field. Not needed with
   * `usePagedList` and `useRequest`: pass them `value` as the query, and they wait themselves.
   */
  onSearch?: (text: string) => void;
  delayMs?: number;
  hasClearIcon?: boolean;
  /** For screens that clear more than the text. The clear icon is always visible then, and only calls this. */
  onClear?: () => void;
  style?: StyleProp<ViewStyle>;
}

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
  // Don't search if the screen has replaced the text meanwhile.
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

/** A button that looks like the search field and opens a page with a real one. */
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
    // The container shows the focus instead.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  placeholder: { flex: 1, paddingHorizontal: SPACERS[2] },
  clear: { width: 44, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
