import { StyleSheet } from 'react-native';
import { COLORS, SPACERS } from '@/ui/theme';

/** Styles that several of the customer screens share. */
export const customerStyles = StyleSheet.create({
  fill: { flex: 1 },
  searchBand: { paddingHorizontal: SPACERS[4], paddingBottom: SPACERS[3], backgroundColor: COLORS.BLUE },
  notice: { padding: SPACERS[6] },
  stretched: { alignSelf: 'stretch' },
});
