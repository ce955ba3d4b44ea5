import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getMinutesAndSeconds } from '@/core/helpers/dateTexts';
import { useCountdown } from '@/core/hooks/timers';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { StopIcon } from '../drawings/StopIcon';

interface Props {
  /** The length in whole seconds. The countdown starts when it is first drawn. */
  audioDuration: number;
  /** Called with the seconds left, when the countdown ends or the retailer stops it. */
  callback: (secondsLeft: number) => void;
}

export function AudioCountdown({ audioDuration, callback }: Props) {
  const text = useText();
  const [end] = useState(() => (audioDuration > 0 ? Date.now() + audioDuration * 1000 : null));
  const secondsLeft = useCountdown(end, () => callback(0));

  return (
    <Touchable
      aria-label={text('STOP_EXPLAINER')}
      style={styles.countdown}
      onPress={() => callback(secondsLeft)}
    >
      <StopIcon color={COLORS.PINK} />
      <AppText size="SM" weight="BOLD" color="PINK">
        {getMinutesAndSeconds(secondsLeft)}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  countdown: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[1] },
});
