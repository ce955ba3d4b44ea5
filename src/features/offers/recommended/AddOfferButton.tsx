import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Spinner } from '@/ui/Spinner';
import { CoinRewardBadge } from '@/ui/share/CoinRewardBadge';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';

interface Props {
  label: string;
  addedLabel: string;
  isBusy: boolean;
  isAdded: boolean;
  /** For a button as wide as its card: the text is larger, and the coins stay visible while it is busy. */
  isWide?: boolean;
  onPress: () => void;
}

export function AddOfferButton({ label, addedLabel, isBusy, isAdded, isWide = false, onPress }: Props) {
  const ink = isBusy ? 'BLUE' : 'WHITE';
  return (
    <Touchable
      disabled={isBusy || isAdded}
      aria-busy={isBusy}
      underlayColor={COLORS.BLUE_DARK}
      style={[styles.button, isWide && styles.wide, isBusy && styles.busy, isAdded && styles.added]}
      onPress={onPress}
    >
      {isBusy && <Spinner size={16} color={ink} />}
      <AppText
        size={isWide ? 'MD' : 'SM'}
        weight="BLACK"
        color={isAdded ? 'GREY_DARK' : ink}
        align="center"
        style={styles.label}
      >
        {(isAdded ? `${addedLabel}!` : label).toUpperCase()}
      </AppText>
      {!isAdded && (isWide || !isBusy) && <CoinRewardBadge />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[1],
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[2],
    borderRadius: 8,
    backgroundColor: COLORS.BLUE,
  },
  wide: { gap: SPACERS[2], paddingHorizontal: SPACERS[6] },
  busy: { backgroundColor: COLORS.BLUE_LIGHTER },
  added: { backgroundColor: COLORS.GREY_LIGHT3 },
  label: { flexShrink: 1 },
});
