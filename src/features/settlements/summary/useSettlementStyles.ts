import { StyleSheet } from 'react-native';
import { COLORS, SPACERS } from '@/ui/theme';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER },
  /** A white band across the page. */
  block: { gap: SPACERS[2], padding: SPACERS[4], marginBottom: SPACERS[2], backgroundColor: COLORS.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  wide: { flex: 1 },
  shrinks: { flexShrink: 1 },
  iconButton: { alignItems: 'center', justifyContent: 'center', width: 32, height: 32, borderRadius: 16 },
  pill: {
    justifyContent: 'center',
    paddingHorizontal: SPACERS[3],
    borderRadius: 16,
    backgroundColor: COLORS.GREY_LIGHT,
  },
});

/** Styles that the settlement pages, blocks and dialogs share. */
export const useSettlementStyles = () => styles;
