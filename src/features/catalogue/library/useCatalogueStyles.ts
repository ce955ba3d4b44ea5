import { StyleSheet } from 'react-native';
import { COLORS } from '@/ui/theme';

const catalogueStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: COLORS.WHITE },
  borderTopWidth4: { borderTopWidth: 4, borderColor: COLORS.GREY_LIGHTER },
  opacity60: { opacity: 0.6 },
  disabledInput: { backgroundColor: COLORS.GREY_LIGHTER },
});

/** The shared styles of the library's pages, rows and sheets. */
export const useCatalogueStyles = () => catalogueStyles;
