/*
 * Builds one flat table of small style objects that screens pick from or spread into their own
 * tables. The spacing entries are generated from the steps of the theme by `spaced`; the rest are
 * written out. The table is a plain object, so another style table can spread it and replace
 * entries by declaring the same key later. Such a replacement swaps the whole entry and doesn't
 * merge the two. The objects are shared by their users, so they must not be changed at run time.
 */
import { Dimensions, type TextStyle, type ViewStyle } from 'react-native';
import { COLORS, FONTSIZE, SPACERS } from '../theme';

/**
 * Ties the steps to the keys of the theme's table: a step that `SPACERS` lacks is a type error
 * instead of a style with NaN.
 */
type Step = keyof typeof SPACERS;

/** Creates one style per step: `spaced('paddingV', ['paddingTop', 'paddingBottom'], [1])` returns `paddingV1`. */
function spaced<Family extends string, const Steps extends readonly Step[]>(
  family: Family,
  sides: (keyof ViewStyle)[],
  steps: Steps,
  sign: 1 | -1 = 1,
) {
  // The cast is needed because the object starts empty and is filled in the loop. The type lists
  // exactly the names that the loop creates, so a typo such as `paddingV7` is caught by the
  // compiler: 7 isn't among the steps of that family. To use a new step, add it to the family's
  // list.
  const styles = {} as Record<`${Family}${Steps[number]}`, ViewStyle>;
  for (const step of steps) {
    // A fresh object for each step, otherwise all steps of a family would share the values of the
    // last one. The values are typed as numbers here, because `ViewStyle` has a different type for
    // each key and wouldn't accept an assignment by a variable key.
    const style: Partial<Record<keyof ViewStyle, number>> = {};
    // The sides are single edges such as `paddingTop`, not `paddingVertical`. React Native gives a
    // single edge precedence over the vertical, horizontal and overall forms whatever the order,
    // so a `paddingVertical` added to `paddingV2` has no effect, while a later `paddingTop`
    // replaces its top. With `sign` -1 the same token becomes a negative margin: `marginTopN2` has
    // a `marginTop` of minus `SPACERS[2]`.
    for (const side of sides) style[side] = sign * SPACERS[step];
    // The key is the family followed by the step, not by the size in pixels: family 'marginHn' and
    // step 4 give `marginHn4`, with `marginLeft` and `marginRight` both set. Two families must not
    // produce the same name, as the later spread in `commonStyles` would silently win.
    styles[`${family}${step as Steps[number]}`] = style as ViewStyle;
  }
  // Returned for spreading into `commonStyles`, where the literal types of the family and the
  // steps keep each name known to the compiler. That is why `Steps` is a `const` type parameter:
  // with a plain array type the names would widen to every step in `SPACERS`.
  return styles;
}

/**
 * One object under several names in the table, and also spread into larger entries such as
 * `header`. It sets the direction only; the `row` constants in the style files of the knowledge
 * centre and the shop's home centre their children too. `satisfies` checks the object but keeps
 * the literal 'row', which a plain constant would widen to string.
 */
const row = { flexDirection: 'row' } satisfies ViewStyle;
/**
 * Shared by two names for the same look, so a change here reaches the users of both.
 */
const struckThrough = { textDecorationLine: 'line-through' } satisfies TextStyle;

/**
 * Small styles with descriptive names, most of which set one property to a design token. The style tables of screens
 * extend them. The numbers in the names of radius styles are the radius itself, not a step.
 */
export const commonStyles = {
  ...spaced('padding', ['padding'], [0, 1, 2, 4, 6, 8]),
  ...spaced('paddingV', ['paddingTop', 'paddingBottom'], [1, 2, 3, 4, 5, 6, 8, 10]),
  ...spaced('paddingH', ['paddingLeft', 'paddingRight'], [1, 2, 3, 4, 5, 6, 8]),
  ...spaced('paddingTop', ['paddingTop'], [0, 1, 2, 3, 4, 6, 8]),
  ...spaced('paddingBottom', ['paddingBottom'], [0, 1, 2, 3, 4, 6, 16]),
  ...spaced('paddingLeft', ['paddingLeft'], [1, 2, 3, 4, 6, 8]),
  ...spaced('paddingRight', ['paddingRight'], [1, 2, 4, 5, 8]),

  ...spaced('margin', ['margin'], [2, 4]),
  ...spaced('marginV', ['marginTop', 'marginBottom'], [1, 2, 3, 4, 6, 10]),
  ...spaced('marginH', ['marginLeft', 'marginRight'], [2, 3, 4, 6, 9]),
  ...spaced('marginTop', ['marginTop'], [1, 2, 3, 4, 6]),
  ...spaced('marginBottom', ['marginBottom'], [1, 2, 3, 4, 6, 7]),
  ...spaced('marginLeft', ['marginLeft'], [0, 1, 2, 3, 4, 5, 8]),
  ...spaced('marginRight', ['marginRight'], [1, 2, 4, 6]),
  ...spaced('marginTopN', ['marginTop'], [1, 2, 4, 5], -1),
  ...spaced('marginHn', ['marginLeft', 'marginRight'], [2, 4], -1),
  ...spaced('marginRightN', ['marginRight'], [4], -1),
  marginAuto: { margin: 'auto' },
  marginTopAuto: { marginTop: 'auto' },
  marginLeftAuto: { marginLeft: 'auto' },
  marginRightAuto: { marginRight: 'auto' },
  marginTopUnlockIcon: { marginTop: 6 },
  marginTopUnlockLeftIcon: { marginTop: 2 },

  backgroundColorWhite: { backgroundColor: COLORS.WHITE },
  backgroundColorBlue: { backgroundColor: COLORS.BLUE },
  backgroundColorBlueLight: { backgroundColor: COLORS.BLUE_LIGHT },
  backgroundColorBlueLighter: { backgroundColor: COLORS.BLUE_LIGHTER },
  backgroundColorBlueLight80: { backgroundColor: COLORS.BLUE_LIGHT_80 },
  backgroundColorGreen: { backgroundColor: COLORS.GREEN },
  backgroundColorGreenLIght: { backgroundColor: COLORS.GREEN_LIGHT },
  backgroundColorGreenLighter: { backgroundColor: COLORS.GREEN_LIGHTER },
  backgroundColorGreenDark: { backgroundColor: COLORS.GREEN_DARK },
  backgroundColorGreyLight: { backgroundColor: COLORS.GREY_LIGHT },
  backgroundColorGreyLight2: { backgroundColor: COLORS.GREY_LIGHT2 },
  backgroundColorGreyLighter: { backgroundColor: COLORS.GREY_LIGHTER },
  backgroundColorBlack: { backgroundColor: COLORS.BLACK },
  backgroundColorRed: { backgroundColor: COLORS.RED },
  backgroundColorRedLight: { backgroundColor: COLORS.RED_LIGHT },
  backgroundColorRedLighter: { backgroundColor: COLORS.RED_LIGHTER },
  backgroundColorTransparent: { backgroundColor: COLORS.TRANSPARENT },
  backgroundColorYellowLighter: { backgroundColor: COLORS.YELLOW_LIGHTER },
  backgroundColorYellow: { backgroundColor: COLORS.YELLOW },
  backgroundColorPinkLighter: { backgroundColor: COLORS.PINK_LIGHTER },
  backgroundColorPink: { backgroundColor: COLORS.PINK },
  backgroundColorOrangeWarning: { backgroundColor: COLORS.ORANGE_WARNING },
  bgTransparent: { backgroundColor: COLORS.TRANSPARENT },

  borderColorBlue: { borderColor: COLORS.BLUE },
  borderColorGrey: { borderColor: COLORS.GREY },
  borderColorGreen: { borderColor: COLORS.GREEN },
  borderColorGreenLight: { borderColor: COLORS.GREEN_LIGHT },
  borderColorWhite: { borderColor: COLORS.WHITE },
  borderColorGreyLight: { borderColor: COLORS.GREY_LIGHT },
  borderColorGreyLighter: { borderColor: COLORS.GREY_LIGHTER },
  borderColorBlack: { borderColor: COLORS.BLACK },
  borderColorPink: { borderColor: COLORS.PINK },
  borderColorRedBorder: { borderColor: COLORS.RED_BORDER },
  borderColorRedNewBorder: { borderColor: COLORS.RED_NEW },
  /** The border of a form field with an error. */
  invalidInput: { borderColor: COLORS.RED },

  border0: { borderWidth: 0 },
  border1: { borderWidth: 1, borderColor: COLORS.GREY_LIGHT },
  borderTop1: { borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  borderBottom1: { borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHT },
  borderLeft1: { borderLeftWidth: 1, borderColor: COLORS.GREY_LIGHT },
  borderRight1: { borderRightWidth: 1, borderColor: COLORS.GREY_LIGHT },
  borderWidth1: { borderWidth: 1 },
  borderWidth2: { borderWidth: 2 },
  dottedBorder: { borderWidth: 1, borderStyle: 'dotted', borderRadius: 2, borderColor: COLORS.GREY_LIGHT },
  dottedBottomBorder: { borderBottomWidth: 1, borderStyle: 'dotted', borderColor: COLORS.GREY_LIGHT },
  borderLightBrown1: { borderWidth: 1, borderColor: '#FDEED1' },

  borderRadiusNone: { borderRadius: 0 },
  borderRadius2: { borderRadius: 2 },
  borderRadius4: { borderRadius: 4 },
  borderRadius8: { borderRadius: 8 },
  borderRadius16: { borderRadius: 16 },
  borderRadius20: { borderRadius: 20 },
  borderRadius24: { borderRadius: 24 },
  borderRadius30: { borderRadius: 30 },
  roundedBorder: { borderRadius: 50 },
  borderTopLeftRadius: { borderTopLeftRadius: 10 },
  borderTopRightRadius: { borderTopRightRadius: 10 },
  borderBottomLeftRadius: { borderBottomLeftRadius: 10 },
  borderBottomRightRadius: { borderBottomRightRadius: 10 },
  borderTopLeftRadius2: { borderTopLeftRadius: 2 },
  rectangularBorder: { borderBottomLeftRadius: 8, borderTopRightRadius: 16 },

  flexRow: row,
  flexDirectionRow: row,
  flexRowReverse: { flexDirection: 'row-reverse' },
  flexColumn: { flexDirection: 'column' },
  flexCenter: { ...row, alignItems: 'center', justifyContent: 'center' },
  flexGrow: { flexGrow: 1 },
  flex0: { flex: 0 },
  flex1: { flex: 1 },
  flex3: { flex: 3 },
  flexWrap: { flexWrap: 'wrap' },
  dNone: { display: 'none' },
  alignItemsStart: { alignItems: 'flex-start' },
  alignItemsCenter: { alignItems: 'center' },
  alignItemsEnd: { alignItems: 'flex-end' },
  alignSelfCenter: { alignSelf: 'center' },
  justifyContentStart: { justifyContent: 'flex-start' },
  justifyContentCenter: { justifyContent: 'center' },
  justifyContentEnd: { justifyContent: 'flex-end' },
  justifyContentBetween: { justifyContent: 'space-between' },
  justifyContentEvenly: { justifyContent: 'space-evenly' },
  justifyContentAround: { justifyContent: 'space-around' },
  overflowHidden: { overflow: 'hidden' },
  rotate180: { transform: [{ rotate: '180deg' }] },

  /** The width of the window when the app started. Doesn't change when the phone is rotated. */
  fullWidth: { width: Dimensions.get('window').width },
  fullHeight: { height: '100%' },
  width100: { width: '100%' },
  width50p: { width: '50%' },
  h48: { height: 48 },
  heightTag: { height: 23 },
  unlockVideoImage: { width: '100%', height: 300 },
  mainContainer: { width: '100%', height: '100%', flex: 1 },
  positionAbsolute: { position: 'absolute', zIndex: 100 },
  positionRelative: { position: 'relative' },
  bottom0: { bottom: 0 },
  addNewProduct: { position: 'absolute', bottom: SPACERS[4], right: SPACERS[4] },

  textLineThrough: struckThrough,
  strikethrough: struckThrough,
  textUnderLine: { textDecorationLine: 'underline' },
  textPink: { color: COLORS.PINK },
  textGrey: { color: COLORS.GREY },
  textSmall: { fontSize: FONTSIZE.SM },
  textMedium: { fontSize: FONTSIZE.MD },
  fontWeight900: { fontWeight: '900' },
  bullet: { fontSize: 16 },
  opacity50: { opacity: 0.5 },
  opacity72: { opacity: 0.72 },
  opacity100: { opacity: 1 },

  header: {
    ...row,
    height: 64,
    paddingLeft: SPACERS[4],
    paddingRight: SPACERS[4],
    alignItems: 'center',
    backgroundColor: COLORS.BLUE,
  },
  submitButton: { backgroundColor: COLORS.BLUE, paddingTop: SPACERS[2], paddingBottom: SPACERS[2] },
  disabledButton: { backgroundColor: COLORS.BLUE_LIGHTER, paddingTop: SPACERS[2], paddingBottom: SPACERS[2] },
  coinIcon: {
    ...row,
    height: 28,
    borderRadius: 18,
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    paddingLeft: SPACERS[2],
    paddingRight: SPACERS[2],
  },
  activityIndicator: { padding: SPACERS[4], flexDirection: 'column', backgroundColor: 'white' },
  container: { padding: 10 },
  listItem: row,
  space: { marginLeft: 10 },
} satisfies Record<string, ViewStyle | TextStyle>;
