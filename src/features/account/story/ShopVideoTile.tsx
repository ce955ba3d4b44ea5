import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import type { StoryMediaStep } from '@/core/api/types/shopStory';
import type { UploadFile } from '@/core/api/uploadApi';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { VideoStill } from '@/platform/VideoStill';
import { PlayCircleIcon } from '@/ui/drawings/PlayCircleIcon';
import { MediaTile } from './MediaTile';
import { mayPickVideo, pickVideo, type ShowDialog } from './pickVideo';

const SLOT_NAMES = ['Shop Entrance', 'Inside Shop', 'Products & Offers'];
const STILL_AT_SECONDS = 10;

interface Props {
  /** The URL of the stored video, or an empty string. */
  video: string;
  placeholderImg: ReactElement;
  step: 'SHOP_VIDEOS';
  index: number;
  setUploadedImageFormadata: (step: StoryMediaStep, index: number, file: UploadFile) => void;
  playVideo: (address: string) => void;
  onShowDialog: ShowDialog;
}

/** A slot for a video of the shop. It shows the stored video, and checks a newly picked one. */
export function ShopVideoTile({
  video,
  placeholderImg,
  step,
  index,
  setUploadedImageFormadata,
  playVideo,
  onShowDialog,
}: Props) {
  const { running, runAlone } = useOneAtATime<'picking'>();
  const [fileName, setFileName] = useState('');

  async function pick(fromLibrary: boolean) {
    const source = fromLibrary ? 'gallery' : 'camera';
    if (!(await mayPickVideo(source, onShowDialog))) return;
    const file = await runAlone('picking', () => pickVideo(source, onShowDialog));
    if (!file) return;
    setFileName(file.fileName);
    setUploadedImageFormadata(step, index, file);
  }

  return (
    <MediaTile
      isVideo
      name={SLOT_NAMES[index] ?? ''}
      fileName={fileName}
      isBusy={running !== null}
      onView={video ? () => playVideo(video) : undefined}
      onPick={pick}
    >
      {video ? (
        <>
          <VideoStill url={video} atSeconds={STILL_AT_SECONDS} />
          <View>
            <PlayCircleIcon width={36} height={36} />
          </View>
        </>
      ) : (
        placeholderImg
      )}
    </MediaTile>
  );
}
