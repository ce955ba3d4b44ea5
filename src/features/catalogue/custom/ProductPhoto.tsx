import { View } from 'react-native';
import { buttonNames } from '@/core/services/eventNames';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { CameraIcon } from '@/ui/drawings/CameraIcon';
import { EditIcon } from '@/ui/drawings/EditIcon';
import { Spinner } from '@/ui/Spinner';
import { MediaSourceSheet } from '@/ui/sheets/MediaSourceSheet';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { customProductStyles as styles } from './customProductStyles';
import type { ProductFormState } from './useProductForm';

export function ProductPhoto({ state, isLocked }: { state: ProductFormState; isLocked: boolean }) {
  const { form, photo, modal, setModal, track } = state;
  const text = useText();
  const shown = photo.upload.kind === 'uploading' ? 'spinner' : form.imageUrl ? 'photo' : 'camera';

  function askForSource(button: string) {
    setModal('imagePicker');
    track(button);
  }

  return (
    <View style={styles.photoBlock}>
      {shown === 'spinner' && <Spinner style={styles.photo} />}
      {shown === 'photo' && (
        <View>
          <AppImage
            source={form.imageUrl}
            label={form.displayName}
            contentFit="contain"
            style={styles.photo}
          />
          {!isLocked && (
            <Touchable
              aria-label={text('SELECT_A_PHOTO')}
              underlayColor={COLORS.BLUE_DARK}
              style={styles.editBadge}
              onPress={() => askForSource(buttonNames.UPDATE_PRODUCT_IMAGE)}
            >
              <EditIcon width={18} height={18} color={COLORS.WHITE} />
            </Touchable>
          )}
        </View>
      )}
      {shown === 'camera' && (
        <Touchable
          disabled={isLocked}
          style={styles.cameraButton}
          onPress={() => askForSource(buttonNames.UPLOAD_PRODUCT_IMAGE)}
        >
          <CameraIcon width={48} height={48} color={isLocked ? COLORS.GREY : COLORS.BLUE} />
          <AppText size="MD" weight="BOLD" color={isLocked ? 'GREY' : 'BLUE'} align="center">
            {text('UPLOAD_PHOTO')}
          </AppText>
        </Touchable>
      )}
      <MediaSourceSheet
        show={modal === 'imagePicker'}
        onHide={() => setModal(null)}
        callbackFunc={photo.take}
      />
    </View>
  );
}
