import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '../AppModal';
import { AppText } from '../AppText';
import { Button } from '../Button';
import { CloseIcon } from '../drawings/CloseIcon';
import { HelpVideoTile } from '../HelpVideoTile';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';
import { useText } from '../useText';

interface Props {
  onClose: () => void;
  heading: string;
  children: ReactNode;
  /** The maximum height of the explanation, which scrolls if it is longer. */
  maxHeight?: number;
  buttonText: string;
  buttonColor: 'GREEN' | 'ORANGE_WARNING';
  /** Called after the popup was asked to close. */
  onPress: () => void;
}

/** The frame of both popups: an explanation and a button. */
export function CataloguePopup({
  onClose,
  heading,
  children,
  maxHeight,
  buttonText,
  buttonColor,
  onPress,
}: Props) {
  const text = useText();

  function goOn() {
    onClose();
    onPress();
  }

  const body = (
    <View style={styles.body}>
      <ScrollView style={[styles.scrolling, { maxHeight }]} contentContainerStyle={styles.content}>
        <PopupHeading text={heading} />
        {children}
      </ScrollView>
      <View style={styles.footer}>
        <Button
          color={buttonColor}
          label={buttonText}
          textStyles={{ size: 'MD', weight: 'BLACK' }}
          onPress={goOn}
        />
      </View>
      <Touchable aria-label={text('CLOSE')} style={styles.close} onPress={onClose}>
        <CloseIcon />
      </Touchable>
    </View>
  );
  return (
    <AppModal
      onClose={onClose}
      type={AppModalType.DIALOG}
      label={heading}
      style={{ modalContainer: styles.box }}
      scrollsBody={false}
      body={body}
    />
  );
}

export function PopupHeading({ text }: { text: string }) {
  return (
    <AppText size="XREG" weight="BOLD" role="heading" aria-level={2}>
      {text}
    </AppText>
  );
}

export function Bullets({ lines }: { lines: string[] }) {
  return (
    <View style={styles.bullets}>
      {lines.map((line) => (
        <View key={line} style={styles.bullet}>
          <AppText size="MD" color="GREY_DARK">
            •
          </AppText>
          <AppText size="MD" color="GREY_DARK" style={styles.line}>
            {line}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/** A help video that replaces the popup. */
export function PopupVideo({
  videoId,
  heading,
  onClose,
}: {
  videoId: string;
  heading: string;
  onClose: () => void;
}) {
  return <HelpVideoTile videoId={videoId} heading={heading} onPress={onClose} style={styles.video} />;
}

const styles = StyleSheet.create({
  box: { borderRadius: 16, overflow: 'hidden' },
  // The text scrolls below the close button.
  body: { flexShrink: 1, paddingTop: SPACERS[8] },
  scrolling: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: SPACERS[6], paddingBottom: SPACERS[6] },
  // The box clips its content, so the touch area has to be inside.
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'flex-end',
    padding: SPACERS[2],
  },
  bullets: { marginTop: SPACERS[2] },
  bullet: { flexDirection: 'row', gap: 5 },
  line: { flex: 1 },
  video: { marginVertical: SPACERS[6] },
  footer: { padding: SPACERS[4], borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
});
