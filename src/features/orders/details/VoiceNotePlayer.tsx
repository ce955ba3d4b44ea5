import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import type { SpecialInstructions } from '@/core/api/types/orders';
import { getMinutesAndSeconds } from '@/core/helpers/dateTexts';
import { useSound } from '@/core/hooks/useSound';
import { logButtonClick } from '@/core/services/engagementTracking';
import { screenNames } from '@/core/services/eventNames';
import { AppText } from '@/ui/AppText';
import { PauseIcon } from '@/ui/drawings/PauseIcon';
import { PlayIcon } from '@/ui/drawings/PlayIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useIsInFront } from '@/ui/useIsInFront';
import { useText } from '@/ui/useText';
import { useOrderDetailsStyles } from './useOrderDetailsStyles';

export interface VoiceNoteHandle {
  pause(): void;
}

interface Props {
  address: string;
  /** A new object means that the order was loaded again. The note pauses then, and when another page covers it. */
  instructions: SpecialInstructions;
  ref?: Ref<VoiceNoteHandle>;
}

/** The step of the keyboard and screen-reader controls, for retailers who can't drag the bar. */
const STEP_S = 5;

const formatTime = (seconds: number) => getMinutesAndSeconds(Math.floor(seconds)).replace(':', ' : ');

/** Plays the customer's voice note. The progress bar can be dragged. */
export function VoiceNotePlayer({ address, instructions, ref }: Props) {
  const text = useText();
  const looks = useOrderDetailsStyles();
  const window = useWindowDimensions();
  const isInFront = useIsInFront();
  const note = useSound(address);
  const [drag, setDrag] = useState<{ fromX: number; from: number; to: number } | null>(null);
  const position = drag?.to ?? note.position;

  const pause = useEffectEvent(note.pause);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for every new record and page in front
  useEffect(() => pause(), [instructions, isInFront]);
  useImperativeHandle(ref, () => ({ pause: note.pause }));

  function handlePlayPause() {
    if (note.isPlaying) return note.pause();
    note.play();
    logButtonClick({
      button: 'Play Voice Note',
      page: screenNames.ORDER_DETAILS,
      section: screenNames.SPECIAL_INSTRUCTION_VIEW,
      Type: 'Voice note',
      voiceNote: address,
    });
  }

  const within = (seconds: number) => Math.min(Math.max(seconds, 0), note.length);

  function move({ nativeEvent }: GestureResponderEvent) {
    if (!drag) return;
    const moved = ((nativeEvent.pageX - drag.fromX) / window.width) * note.length;
    setDrag({ ...drag, to: within(drag.from + moved) });
  }

  function drop() {
    if (drag) note.seek(drag.to);
    setDrag(null);
  }

  const progress = note.length > 0 ? (position / note.length) * 100 : 0;
  return (
    <View style={styles.player}>
      <View
        accessible
        role="slider"
        aria-label={text('VOICE_NOTE')}
        aria-valuemin={0}
        aria-valuemax={Math.round(note.length)}
        aria-valuenow={Math.round(position)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          note.seek(within(position + (nativeEvent.actionName === 'increment' ? STEP_S : -STEP_S)))
        }
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={({ nativeEvent }) =>
          setDrag({ fromX: nativeEvent.pageX, from: note.position, to: note.position })
        }
        onResponderMove={move}
        onResponderRelease={drop}
        onResponderTerminate={() => setDrag(null)}
        style={[looks.progressBarContainer, styles.bar]}
      >
        <View style={looks.progressBarBackground}>
          <View style={[looks.progressBarFill, { width: `${progress}%` }]} />
        </View>
      </View>
      <View style={looks.controls}>
        <Touchable
          isActivateStore
          aria-label={text(note.isPlaying ? 'PAUSE_VOICE_NOTE' : 'PLAY_VOICE_NOTE')}
          style={[looks.playButton, styles.playButton]}
          onPress={handlePlayPause}
        >
          {note.isPlaying ? (
            <PauseIcon width={19} height={20} color={COLORS.BLACK} />
          ) : (
            <PlayIcon width={19} height={19} color={COLORS.BLACK} />
          )}
        </Touchable>
        <AppText size="MD">{formatTime(position)}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  player: { paddingHorizontal: SPACERS[4], borderRadius: 16, backgroundColor: COLORS.GREY_LIGHT2 },
  bar: {
    height: 44,
    justifyContent: 'flex-end',
    paddingBottom: SPACERS[2],
    // Keeps a browser from scrolling on a sideways drag. React Native has no type for this style.
    ...(Platform.OS === 'web' && ({ touchAction: 'pan-y' } as ViewStyle)),
  },
  // Ends where the progress bar begins, so that a press on the bar doesn't press the button.
  playButton: { width: 44, height: 44, marginLeft: -SPACERS[3] },
});
