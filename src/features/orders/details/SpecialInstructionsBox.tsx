import { type ReactNode, type Ref, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { SpecialInstructions } from '@/core/api/types/orders';
import { logScreenLoad } from '@/core/services/engagementTracking';
import { inBackground } from '@/platform/animations';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { instructionsView, partsOf } from './instructionsView';
import { useOrderDetailsStyles } from './useOrderDetailsStyles';
import { type VoiceNoteHandle, VoiceNotePlayer } from './VoiceNotePlayer';

const MOST_PICTURES = 5;
const BLINKS = 3;
const HALF_BLINK_MS = 300;

interface Props {
  specialInstructions?: SpecialInstructions | null;
  ref?: Ref<VoiceNoteHandle>;
}

/** The customer's special instructions: a note, pictures and a voice note. */
export function SpecialInstructionsBox({ specialInstructions, ref }: Props) {
  const text = useText();
  const looks = useOrderDetailsStyles();
  const { note, pictures, voiceNote } = partsOf(specialInstructions);

  useEffect(() => {
    if (specialInstructions) logScreenLoad(instructionsView(specialInstructions));
  }, [specialInstructions]);

  if (!specialInstructions || !(note || pictures.length > 0 || voiceNote)) return null;
  const words = note && (
    <AppText size="MD" style={[looks.textNote, styles.note]}>
      {note.replace(/\s*\n\s*/g, ' ')}
    </AppText>
  );
  const isBeside = Boolean(note) && pictures.length === 1;
  return (
    <BlinkingFrame>
      <AppText size="SM" weight="BLACK" role="heading" aria-level={2}>
        {text('SPECIAL_INSTRUCTION_FROM_CUSTOMER')}
      </AppText>
      {voiceNote && <VoiceNotePlayer ref={ref} address={voiceNote} instructions={specialInstructions} />}
      {!isBeside && words}
      {pictures.length > 0 && (
        <View style={styles.pictures}>
          {pictures.slice(0, MOST_PICTURES).map((picture) => (
            <AppImage
              key={picture}
              source={picture}
              label={text('SPECIAL_INSTRUCTION_FROM_CUSTOMER')}
              style={isBeside ? looks.singleImage : looks.multipleImages}
            />
          ))}
          {isBeside && words}
        </View>
      )}
    </BlinkingFrame>
  );
}

/** Blinks when the order opens. */
function BlinkingFrame({ children }: { children: ReactNode }) {
  const looks = useOrderDetailsStyles();
  const [blinkOpacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(blinkOpacity, { toValue, duration: HALF_BLINK_MS, ...inBackground });
    const blinking = Animated.loop(Animated.sequence([fade(0), fade(1)]), { iterations: BLINKS });
    blinking.start();
    return () => blinking.stop();
  }, [blinkOpacity]);

  return (
    <Animated.View style={[looks.specialInstructionContainer, styles.frame, { opacity: blinkOpacity }]}>
      <View style={styles.box}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: SPACERS[2], paddingVertical: 1 },
  box: { gap: SPACERS[2], padding: SPACERS[4], backgroundColor: '#E5F9E2' },
  pictures: { flexDirection: 'row', gap: SPACERS[1] },
  note: { flexShrink: 1 },
});
