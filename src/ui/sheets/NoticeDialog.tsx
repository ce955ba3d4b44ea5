import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '../AppModal';
import { AppText } from '../AppText';
import { Spinner } from '../Spinner';
import { Touchable } from '../Touchable';
import { COLORS, type ColorName, SPACERS } from '../theme';

interface Props {
  show?: boolean;
  /** Stands above the heading, as wide as the dialog. */
  banner?: ReactNode;
  heading: string;
  /** A text, or elements. */
  children?: ReactNode;
  /** From left to right. */
  buttons: { label: string; color?: ColorName; disabled?: boolean; onPress: () => void }[];
  onClose: () => void;
  /** False for a question that has to be answered. */
  backdropTappable?: boolean;
  /** The answer is on its way: a spinner stands in place of the buttons. */
  isBusy?: boolean;
  /** Tells what is wrong with a form: on light red, its buttons as they are written. */
  isObjection?: boolean;
}

/** A short message in the middle of the page, with its buttons at the right. */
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
  // A dialog that is fading away can still be tapped, and has had its answer.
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
