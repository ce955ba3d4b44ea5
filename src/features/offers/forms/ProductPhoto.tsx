import { useState } from 'react';
import { View } from 'react-native';
import { screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppImage } from '@/ui/AppImage';
import { CameraBadgeIcon } from '@/ui/drawings/CameraBadgeIcon';
import { Spinner } from '@/ui/Spinner';
import { MediaSourceSheet } from '@/ui/sheets/MediaSourceSheet';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { UploadPictureIcon } from '../drawings/UploadPictureIcon';
import { useOfferStyles } from '../useOfferStyles';
import type { ProductSlot } from './useProductSlot';

interface Props {
  slot: ProductSlot;
  /** Names the product for screen readers. */
  label: string;
  /** The names of a press in tracking events: without a photo, then with a photo. */
  uploadButton: string;
  replaceButton: string;
  disabled: boolean;
}

/** The photo of a product in an offer form. A press replaces it. */
export function ProductPhoto({ slot, label, uploadButton, replaceButton, disabled }: Props) {
  const text = useText();
  const looks = useOfferStyles();
  const [showImagePicker, setShowImagePicker] = useState(false);
  const { imageUrl, isUploading } = slot;
  const hasPhoto = imageUrl !== '' && !isUploading;

  function askForSource() {
    trackTap({ button: hasPhoto ? replaceButton : uploadButton, screen: screenNames.OFFERS });
    setShowImagePicker(true);
  }

  return (
    <>
      <Touchable
        aria-label={`${text('UPLOAD_PHOTO')}: ${label}`}
        aria-busy={isUploading}
        disabled={disabled || isUploading}
        style={[looks.pictureTile, hasPhoto && { backgroundColor: COLORS.WHITE }]}
        onPress={askForSource}
      >
        {isUploading && <Spinner />}
        {!isUploading && !hasPhoto && <UploadPictureIcon />}
        {hasPhoto && (
          <View>
            <AppImage source={imageUrl} label="" contentFit="contain" style={looks.productPicture} />
            <CameraBadgeIcon width={28} height={28} style={looks.cameraBadge} />
          </View>
        )}
      </Touchable>
      <MediaSourceSheet
        show={showImagePicker}
        onHide={() => setShowImagePicker(false)}
        callbackFunc={slot.takePhoto}
      />
    </>
  );
}
