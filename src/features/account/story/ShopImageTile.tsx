import { type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { StoryMediaStep } from '@/core/api/types/shopStory';
import type { UploadFile } from '@/core/api/uploadApi';
import { pickPicture } from '@/core/helpers/pickPicture';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { AppImage } from '@/ui/AppImage';
import { useText } from '@/ui/useText';
import { MediaTile } from './MediaTile';

interface Props {
  /** The URL of the stored photo, or an empty string. */
  image: string;
  placeholderImg: ReactElement;
  step: 'PROFILE_PHOTO' | 'SHOP_IMAGES';
  index: number;
  setUploadedImageFormadata: (step: StoryMediaStep, index: number, file: UploadFile) => void;
  showImage: (address: string) => void;
}

/** A slot for the owner's photo or a picture of the shop. It shows the stored one and lets the retailer replace it. */
export function ShopImageTile({
  image,
  placeholderImg,
  step,
  index,
  setUploadedImageFormadata,
  showImage,
}: Props) {
  const text = useText();
  const { running, runAlone } = useOneAtATime<'picking'>();
  const [fileName, setFileName] = useState('');
  const place = index === 0 ? 'OUTSIDE_STORE' : 'INSIDE_STORE';

  async function pick(fromLibrary: boolean) {
    const picture = await runAlone('picking', () => pickPicture(fromLibrary));
    if (!picture) return;
    setFileName(picture.fileName);
    setUploadedImageFormadata(step, index, picture);
  }

  return (
    <MediaTile
      name={text(step === 'PROFILE_PHOTO' ? 'UPLOAD_PHOTO' : place)}
      fileName={fileName}
      isBusy={running !== null}
      onView={image ? () => showImage(image) : undefined}
      onPick={pick}
    >
      {image ? <AppImage source={image} label="" style={StyleSheet.absoluteFill} /> : placeholderImg}
    </MediaTile>
  );
}
