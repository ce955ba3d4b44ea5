import { getMinutesAndSeconds } from '@/core/helpers/dateTexts';
import { engagementEvents } from '@/core/services/eventNames';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { AudioCountdown } from './AudioCountdown';
import { Speaker, type SpeakerProps } from './Speaker';

interface Props extends SpeakerProps {
  isAudioPlaying: boolean;
  audioDuration: number;
}

/** A card's speaker button, or a countdown while its explanation plays. `playAudio` starts and stops it. */
export function NarrationControl({ isAudioPlaying, audioDuration, ...speaker }: Props) {
  const track = useAnalyticsEvents(speaker.page);

  function end(secondsLeft: number) {
    track(engagementEvents.ANALYTICS_AUDIO_PLAYED, {
      Audio_Played: speaker.audioPlayed,
      Total_Audio_Time: getMinutesAndSeconds(audioDuration),
      Stopped_At_Time: getMinutesAndSeconds(audioDuration - secondsLeft),
    });
    speaker.playAudio();
  }

  return isAudioPlaying ? (
    <AudioCountdown audioDuration={audioDuration} callback={end} />
  ) : (
    <Speaker {...speaker} />
  );
}
