import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '../AppModal';
import { AppText } from '../AppText';
import { Spinner } from '../Spinner';
import { Touchable } from '../Touchable';
import { COLORS, type ColorName, SPACERS } from '../theme';

interface Props {
  show?: boolean;
  /** Shown above the heading, in the dialog's full width. */
  banner?: ReactNode;
  heading: string;
  /** A text or elements. */
  children?: ReactNode;
  /** From left to right. */
  buttons: { label: string; color?: ColorName; disabled?: boolean; onPress: () => void }[];
  onClose: () => void;
  /** False if the retailer has to press one of the buttons. */
  backdropTappable?: boolean;
  /** Shows a spinner in place of the buttons while the action is running. */
  isBusy?: boolean;
  /** The style for errors in a form: a light red background, and button labels that aren't in capitals. */
  isObjection?: boolean;
}

/** A short message in the middle of the page, with its buttons on the right. */
export function NoticeDialog({
  show,
  banner,
  heading,
  children,
  buttons,
  onClose,
  backdropTappable,
  isBusy,
  isObjection = false,
}: Props) {
  // The dialog can still be tapped while it fades out, after a button was pressed.
  const isLeaving = show === false;
  const message = (
    <View style={styles.box}>
      <AppText weight="BOLD" role="heading" aria-level={2}>
        {heading}
      </AppText>
      {typeof children === 'string' ? <AppText size="MD">{children}</AppText> : children}
      <View style={styles.buttons}>
        {isBusy && <Spinner style={styles.button} />}
        {!isBusy &&
          buttons.map(({ label, color, disabled, onPress }) => (
            <Touchable
              key={label}
              style={styles.button}
              disabled={disabled}
              onPress={isLeaving ? undefined : onPress}
            >
              <AppText
                size={isObjection ? 'REG' : 'SM'}
                weight="BLACK"
                color={disabled ? 'GREY' : color}
                align="right"
              >
                {isObjection ? label : label.toUpperCase()}
              </AppText>
            </Touchable>
          ))}
      </View>
    </View>
  );
  return (
    <AppModal
      show={show}
      type={AppModalType.DIALOG}
      label={heading}
      animationType="fade"
      backdropTappable={backdropTappable}
      onClose={onClose}
      style={{ modalContainer: isObjection && styles.objection }}
      body={
        <>
          {banner}
          {message}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  box: { minWidth: 260, padding: SPACERS[6], paddingBottom: SPACERS[3], gap: SPACERS[2] },
  objection: { backgroundColor: COLORS.RED_LIGHTER },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: SPACERS[6],
    marginTop: SPACERS[2],
  },
  button: { minHeight: 44, justifyContent: 'center', borderRadius: 4 },
});
