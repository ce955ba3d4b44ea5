/*
 * Keeps the layout styles for a payment form, its centred messages and its buttons in one sheet,
 * created once at load, so the hook returns the same object on each render.
 */
import { StyleSheet } from 'react-native';
import { COLORS, SPACERS } from '@/ui/theme';

const styles = StyleSheet.create({
  form: { gap: SPACERS[5], padding: SPACERS[4] },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACERS[3], padding: SPACERS[6] },
  note: { paddingHorizontal: SPACERS[4] },
  buttons: { flexDirection: 'row', gap: SPACERS[3], padding: SPACERS[4] },
  button: { flex: 2 },
  wideButton: { flex: 3 },
  plainButton: { borderColor: COLORS.TRANSPARENT },
});

export const usePaymentStyles = () => styles;
