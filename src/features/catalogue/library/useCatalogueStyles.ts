import { StyleSheet } from 'react-native';
import { COLORS } from '@/ui/theme';

const catalogueStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: COLORS.WHITE },
  borderTopWidth4: { borderTopWidth: 4, borderColor: COLORS.GREY_LIGHTER },
  opacity60: { opacity: 0.6 },
  disabledInput: { backgroundColor: COLORS.GREY_LIGHTER },
});

/** What the pages, rows and sheets of the library have in common. */
export const useCatalogueStyles = () => catalogueStyles;
