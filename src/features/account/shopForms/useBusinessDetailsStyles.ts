import { StyleSheet } from 'react-native';
import { COLORS, SPACERS } from '@/ui/theme';

const LOGO_SIZE = 120;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER },
  block: { gap: SPACERS[4], padding: SPACERS[4], marginBottom: SPACERS[2], backgroundColor: COLORS.WHITE },
  logo: {
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    borderRadius: LOGO_SIZE / 2,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
  mapPreview: {
    height: 180,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.GREY_LIGHT,
    overflow: 'hidden',
  },

  updateLocationContainer: { flex: 1, backgroundColor: COLORS.WHITE },
  searchBarHeader: { paddingHorizontal: SPACERS[4], paddingBottom: SPACERS[3], backgroundColor: COLORS.BLUE },
  searchPredictionView: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    maxHeight: 300,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 4px 8px #00000033',
  },
  fullViewMap: { flex: 1, borderTopWidth: 1, borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHT },
  addressInputContainer: { gap: SPACERS[1], paddingVertical: SPACERS[3], paddingHorizontal: SPACERS[4] },
});

/** The styles of the business details and the location picker. */
export const useBusinessDetailsStyles = () => styles;
