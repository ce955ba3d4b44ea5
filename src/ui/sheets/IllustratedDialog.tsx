/*
 * Builds a modal dialog in one of two layouts, with its measures derived from the window's width.
 * The illustrated one has a framed drawing on top and a round close button below the card; the
 * simple one leaves the drawing out, centres its texts and puts a cross in the card's corner. Taps
 * outside are ignored in both, and the two action buttons only call their handlers, so the caller
 * has to hide the dialog.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppModal, AppModalType } from '../AppModal';
import { AppText } from '../AppText';
import { Button } from '../Button';
import { CloseCircleIcon } from '../drawings/CloseCircleIcon';
import { CloseIcon } from '../drawings/CloseIcon';
import { HappyBackgroundIllustration } from '../drawings/HappyBackgroundIllustration';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';
import { useText } from '../useText';

/**
 * From this window width on the picture has a fixed width. Below it the card takes 80% of the
 * window.
 */
const WIDE_WINDOW = 380;
const WIDEST_PICTURE = 264;

interface DrawingProps {
  width?: number;
  height?: number;
}

/**
 * `Meta` ties `iconMeta` to the props that `Icon` takes besides its size, so that a mismatch fails
 * the type check.
 */
interface Props<Meta extends object> {
  show: boolean;
  onClose: () => void;
  closeButton?: boolean;
  /** Called instead of `onClose` when the close button is pressed. */
  onPressClose?: () => void;
  /** Required unless `isSimpleDialog` is set. */
  Icon?: ComponentType<DrawingProps & Meta>;
  /** Further props for the drawing, such as its colours. */
  iconMeta?: Meta;
  /**
   * Only a plain string also becomes the modal's label; with elements the modal gets none.
   */
  heading: ReactNode;
  subHeading: ReactNode;
  /** The secondary button. Only shown with a text. */
  CTA1?: () => void;
  /**
   * This text alone decides whether the button appears: `CTA1` without it has no effect.
   */
  CTA1Text?: string;
  CTA2: () => void;
  CTA2Text: string;
  happyBG?: boolean;
  /**
   * With this set, `Icon`, `iconMeta` and `happyBG` are ignored.
   */
  isSimpleDialog?: boolean;
}

/** A dialog with a picture, a message, and one or two buttons. */
export function IllustratedDialog<Meta extends object>({
  show,
  onClose,
  closeButton = true,
  onPressClose = onClose,
  Icon,
  iconMeta,
  heading,
  subHeading,
  CTA1,
  CTA1Text = '',
  CTA2,
  CTA2Text,
  happyBG = true,
  isSimpleDialog = false,
}: Props<Meta>) {
  const text = useText();
  const window = useWindowDimensions();
  // The 32 taken off here is added again for the card. A window of 360 gives a picture of 256 in a
  // card of 288, and one of 400 gives 264 in 296.
  const pictureWidth = window.width >= WIDE_WINDOW ? WIDEST_PICTURE : 0.8 * window.width - 32;
  // The frame is 3:2 and the icon a square that leaves 8 above and below: a width of 264 gives a
  // height of 176 and an icon of 160.
  const pictureHeight = (2 * pictureWidth) / 3;
  const iconSize = pictureHeight - 16;

  const align = isSimpleDialog ? 'center' : 'auto';

  // Made once but placed in two spots: the corner cross has to be inside the card, which it is
  // positioned against, while the round button follows the card.
  const closing = closeButton && (
    <Touchable
      aria-label={text('CLOSE')}
      isPicture={!isSimpleDialog}
      style={[styles.close, isSimpleDialog && styles.cornerClose]}
      onPress={onPressClose}
    >
      {isSimpleDialog ? <CloseIcon /> : <CloseCircleIcon />}
    </Touchable>
  );
  // The background comes before the icon so that the icon is drawn over it. `iconMeta` is spread
  // after the size and can therefore override it; when it is undefined, the spread adds nothing.
  const body = (
    <View>
      <View style={[styles.card, { width: pictureWidth + 32 }, isSimpleDialog && styles.centred]}>
        {!isSimpleDialog && (
          <View style={[styles.picture, { width: pictureWidth, height: pictureHeight }]}>
            {happyBG && (
              <View style={[styles.background, { top: (-2 * pictureWidth) / 9 }]}>
                <HappyBackgroundIllustration width={pictureWidth + 40} height={pictureWidth + 40} />
              </View>
            )}
            <View>{Icon && <Icon width={iconSize} height={iconSize} {...(iconMeta as Meta)} />}</View>
          </View>
        )}
        <AppText weight="BLACK" role="heading" aria-level={2} align={align} style={styles.heading}>
          {heading}
        </AppText>
        <AppText size="MD" align={align} style={styles.subHeading}>
          {subHeading}
        </AppText>
        <View style={styles.buttons}>
          {CTA1Text !== '' && (
            <Touchable style={[styles.button, styles.secondButton]} onPress={CTA1}>
              <AppText weight="BOLD" align="center">
                {CTA1Text}
              </AppText>
            </Touchable>
          )}
          <Button
            color="BLUE"
            label={CTA2Text}
            textStyles={{ weight: 'BLACK' }}
            style={styles.button}
            onPress={CTA2}
          />
        </View>
        {isSimpleDialog && closing}
      </View>
      {!isSimpleDialog && closing}
    </View>
  );
  return (
    <AppModal
      show={show}
      onClose={onClose}
      type={AppModalType.DIALOG}
      label={typeof heading === 'string' ? heading : undefined}
      animationType="fade"
      backdropTappable={false}
      style={{ modalContainer: styles.box }}
      body={body}
    />
  );
}

/**
 * The modal's own box is transparent, so that the round button seems to float below the white
 * card. The background drawing is 40 wider than the picture; `left: -20` centres it and `overflow:
 * 'hidden'` cuts off the rest.
 */
const styles = StyleSheet.create({
  box: { backgroundColor: COLORS.TRANSPARENT },
  card: { padding: SPACERS[4], borderRadius: 10, backgroundColor: COLORS.WHITE },
  centred: { alignItems: 'center', paddingTop: SPACERS[12] },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    marginBottom: SPACERS[4],
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.GREY_LIGHTER,
  },
  background: { position: 'absolute', left: -20 },
  heading: { marginBottom: SPACERS[2] },
  subHeading: { marginBottom: SPACERS[6] },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: SPACERS[4] },
  button: { flex: 1 },
  secondButton: { justifyContent: 'center', borderRadius: 8 },
  close: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginTop: SPACERS[3],
    borderRadius: 22,
  },
  cornerClose: { position: 'absolute', top: 0, right: 0, marginTop: 0 },
});
