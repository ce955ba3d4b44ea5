import { type ComponentType, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { SvgProps } from '@/platform/svg';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { CameraBadgeIcon } from '@/ui/drawings/CameraBadgeIcon';
import { Spinner } from '@/ui/Spinner';
import { MediaSourceSheet } from '@/ui/sheets/MediaSourceSheet';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { onboardingStyles } from '../../onboardingStyles';
import type { Photo } from '../usePhotos';

interface Props {
  /** Names the picture for screen readers. */
  label: string;
  /** Address of the uploaded picture, or an empty text. */
  url: string;
  photo: Photo;
  /** Drawing that shows which picture is wanted. */
  Placeholder: ComponentType<SvgProps>;
}

/** A picture of the form. A press takes or replaces it. */
export function PhotoBox({ label, url, photo, Placeholder }: Props) {
  const looks = onboardingStyles();
  const text = useText();
  const [isOpen, setIsOpen] = useState(false);
  const isUploading = photo.upload.kind === 'uploading';

  function open() {
    // Ends the typing, which saves the field: Android may end the app while the camera is open.
    Keyboard.dismiss();
    setIsOpen(true);
  }

  return (
    <View style={styles.column}>
      <Touchable
        aria-label={label}
        aria-busy={isUploading}
        disabled={isUploading}
        style={[looks.documentPicture, styles.box]}
        onPress={open}
      >
        {isUploading ? (
          <Spinner size={36} color="GREEN" />
        ) : (
          <>
            {url ? (
              <AppImage source={url} label="" style={looks.documentPicture} />
            ) : (
              <Placeholder width={100} height={100} />
            )}
            <View style={styles.badge}>
              <CameraBadgeIcon />
            </View>
          </>
        )}
      </Touchable>
      {photo.upload.kind === 'failed' && (
        <Touchable aria-label={`${text('RETRY')}: ${label}`} style={styles.retry} onPress={photo.retry}>
          <AppText size="SM" weight="BOLD" color="RED" align="center">
            {text('RETRY')}
          </AppText>
        </Touchable>
      )}
      <MediaSourceSheet show={isOpen} onHide={() => setIsOpen(false)} callbackFunc={photo.take} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: 100 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: COLORS.GREY_LIGHTER,
  },
  badge: { position: 'absolute', right: SPACERS[1], bottom: SPACERS[1] },
  retry: { minHeight: 44, justifyContent: 'center' },
});
