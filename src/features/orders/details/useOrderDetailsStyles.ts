import { StyleSheet, type ViewStyle } from 'react-native';
import { commonStyles } from '@/ui/styles/commonStyles';
import { COLORS, SPACERS } from '@/ui/theme';

const button = {
  minHeight: 48,
  alignItems: 'center',
  justifyContent: 'center',
  flexDirection: 'row',
  borderRadius: 8,
  paddingVertical: SPACERS[1],
  paddingHorizontal: SPACERS[2],
} satisfies ViewStyle;
const halfButton = { ...button, flex: 1, borderWidth: 1, borderColor: COLORS.BLUE } satisfies ViewStyle;
const square = (side: number) => ({ width: side, height: side });

const styles = StyleSheet.create({
  ...commonStyles,

  // One property each, named after it.
  flex: { flex: 1 },
  width80: { width: '80%' },
  width60: { width: '60%' },
  width55: { width: '55%' },
  width40: { width: '40%' },
  width55p: { width: 55 },
  width64p: { width: 64 },
  width72p: { width: 72 },
  width180p: { width: 180 },
  width100dp: { width: 100 },
  minWidth64: { minWidth: 64 },
  maxWidth200: { maxWidth: 200 },
  height64p: { height: 64 },
  border: { borderWidth: 1 },
  borderTop: { borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  borderBottom: { borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHT },
  dottedBorderTop: { borderTopWidth: 1, borderStyle: 'dotted', borderColor: COLORS.GREY_LIGHT },
  opacity30: { opacity: 0.3 },
  rotateN90: { transform: [{ rotate: '-90deg' }] },

  // The page and its sections
  container: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER },
  profileImage: {
    ...square(64),
    borderRadius: 32,
    backgroundColor: COLORS.BLUE_LIGHTER,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  shadowFoxImage: { ...square(35), borderRadius: 4 },
  submitButton: { ...button, backgroundColor: COLORS.GREEN },
  disabledButton: { ...button, backgroundColor: COLORS.GREEN_LIGHT },
  btnWhatsAppGreen: { ...button, borderWidth: 1, borderColor: COLORS.GREEN },

  // Order lines and their pictures
  productImage: square(32),
  productModalImage: square(330),
  productImageClose: { alignSelf: 'flex-end', marginBottom: SPACERS[2] },
  bonusOrder: { width: 85, alignItems: 'center', borderRadius: 4, backgroundColor: '#FEB804' },

  // The product search
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: COLORS.BLUE,
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
  },
  searchBar: { flex: 1, height: 44, marginLeft: SPACERS[4] },
  suggestedProductImage: square(64),

  // The editor of a custom item, and the sketch of one in `CustomItemsNotice`
  customItemImg: { ...square(120), alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
  ovalCameraButton: { position: 'absolute', right: -SPACERS[2], bottom: -SPACERS[2] },
  customProductBox1: { width: '85%', height: 10, backgroundColor: COLORS.GREY_LIGHT },
  customProductBox2: { width: '40%', height: 5, backgroundColor: COLORS.GREY_LIGHT },
  customProductBox3: { width: '20%', height: 5, backgroundColor: COLORS.GREY_LIGHT },
  customProductBox4: {
    width: '70%',
    height: 16,
    backgroundColor: COLORS.WHITE,
    borderWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },

  // The rejection dialogs and the out-of-stock sheet
  rejectButton: { ...button, backgroundColor: COLORS.BLUE },
  disabledRejectButton: { ...button, backgroundColor: COLORS.BLUE_LIGHTER },
  cancelButton: { ...halfButton, backgroundColor: COLORS.WHITE },
  submitButton1: { ...halfButton, backgroundColor: COLORS.BLUE },
  submitButton2: { ...halfButton, backgroundColor: COLORS.BLUE_LIGHTER, borderColor: COLORS.BLUE_LIGHTER },
  backToOffersButton: { ...button, backgroundColor: COLORS.BLUE },
  displayImage: square(80),
  overflowScroll: { maxHeight: '60%' },

  // The special instructions and the voice note
  specialInstructionContainer: { backgroundColor: '#d3d3d3' },
  progressBarContainer: { width: '100%' },
  progressBarBackground: { height: 5, borderRadius: 4, backgroundColor: '#E4E4E4' },
  progressBarFill: { height: 5, borderRadius: 4, backgroundColor: '#808080' },
  controls: { flexDirection: 'row', alignItems: 'center' },
  playButton: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  singleImage: square(60),
  multipleImages: square(60),
  textContainer: { flex: 1, alignItems: 'flex-start' },
  textNote: { flexWrap: 'wrap', textAlign: 'left' },
});

/** Styles of the order page and its parts. */
export const useOrderDetailsStyles = () => styles;
