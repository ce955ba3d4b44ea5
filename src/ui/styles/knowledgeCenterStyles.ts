/*
 * Extends the common styles with those for search, media, tags and posts, and builds the table
 * once when the module loads. Callers get the same object on each call, so there is no cost in
 * calling it during a render, and nothing in it depends on later changes of the window size.
 */
import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE, SPACERS } from '../theme';
import { commonStyles } from './commonStyles';

/**
 * Adds vertical centring to the row, unlike `flexRow` in the common styles. `as const` keeps the
 * literal types that `StyleSheet.create` expects.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;
/**
 * The base of two search bars: `searchBarKC` is this object as it stands, `searchBar` adds a
 * border. A change here alters both.
 */
const searchBar = {
  ...row,
  minHeight: 44,
  paddingHorizontal: SPACERS[2],
  borderRadius: 8,
  backgroundColor: COLORS.WHITE,
} as const;

/**
 * The common styles come first so that the entries below win. `container` is replaced as a whole:
 * the padding of 10 that it has in `commonStyles` is gone, and only the full height is taken over.
 * `bottomRadius0` works on top of a search bar because single corners take precedence over
 * `borderRadius`; the results below then carry the rounded bottom corners.
 */
const styles = StyleSheet.create({
  ...commonStyles,

  container: { ...commonStyles.fullHeight, backgroundColor: COLORS.GREY_LIGHTER },

  // Search
  searchBar: { ...searchBar, borderWidth: 1, borderColor: COLORS.GREY_LIGHT },
  searchBarKC: searchBar,
  /** The search bar while its results are shown below it. */
  bottomRadius0: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  searchInput: { flex: 1, minWidth: 0, borderWidth: 0, fontSize: FONTSIZE.MD },
  searchResultSection: {
    position: 'absolute',
    top: 60,
    left: SPACERS[4],
    right: SPACERS[4],
    zIndex: 1,
    maxHeight: 270,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: COLORS.WHITE,
  },

  // Videos and pictures
  kcPortraitBox: { width: '100%', height: 256 },
  kcLandscapeBox: { width: '100%', height: 116 },
  kcExtendedPortraitBox: { width: 144, height: 300 },
  kcExtendedLandscapeBox: { width: 208, height: 214 },
  imageContainer: { width: '100%', height: 200 },
  image: { width: '100%', height: '100%' },
  width208: { width: 208 },
  width160: { width: 160 },
  height32: { height: 32 },
  growthTipsText: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    padding: SPACERS[2],
  },

  // Tags
  newTag: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1,
    paddingHorizontal: SPACERS[2],
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: COLORS.YELLOW,
  },
  filterTag: {
    marginRight: SPACERS[2],
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[3],
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.WHITE,
  },

  // Sections and their posts
  heading: { ...row, padding: SPACERS[4], backgroundColor: COLORS.SKY_BLUE },
  headingIcon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    marginRight: SPACERS[2],
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: COLORS.WHITE,
  },
  feedContainer: { width: '50%', height: 32 },
  feedShare: { ...row, marginTop: 'auto' },
  feedLike: { ...row, marginTop: 'auto' },
  languageContainer: {
    ...row,
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[3],
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.BLUE,
  },

  // Single properties
  paddingBottom6: { paddingBottom: SPACERS[6] },
  borderWidthOne: { borderWidth: 1 },
  backgroundColorGreen: { backgroundColor: COLORS.GREEN },
  backgroundColorGreenDark2: { backgroundColor: COLORS.GREEN_DARK_2 },
  backgroundColorSkyBlue: { backgroundColor: COLORS.SKY_BLUE },
  backgroundColorGreyDarker: { backgroundColor: COLORS.GREY_DARKER },
  borderColorPink: { borderColor: COLORS.PINK },
});

/** The styles of the knowledge centre and its posts. */
export const knowledgeCenterStyles = () => styles;
