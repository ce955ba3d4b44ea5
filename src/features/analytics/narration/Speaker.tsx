import { engagementEvents } from '@/core/services/eventNames';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { type EventPage, useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';
import { SpeakerIcon } from '../drawings/SpeakerIcon';

export interface SpeakerProps {
  /** The name of the explanation in tracking events. */
  audioPlayed: string;
  page?: EventPage;
  playAudio: () => void;
}

export function Speaker({ audioPlayed, page, playAudio }: SpeakerProps) {
  const styles = useAnalyticsStyles();
  const text = useText();
  const track = useAnalyticsEvents(page);

  function press() {
    track(engagementEvents.ANALYTICS_AUDIO_PLAYED, { Audio_Played: audioPlayed });
    playAudio();
  }

  return (
    <Touchable aria-label={text('PLAY_EXPLAINER')} style={styles.speakerIcon} onPress={press}>
      <SpeakerIcon color={COLORS.BLUE} />
    </Touchable>
  );
}
