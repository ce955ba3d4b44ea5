import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { usePicture } from '@/core/hooks/usePicture';
import { AppText } from '@/ui/AppText';
import { CheckCircleIcon } from '@/ui/drawings/CheckCircleIcon';
import { FormField } from '@/ui/form/FormField';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Spinner } from '@/ui/Spinner';
import { MediaSourceSheet } from '@/ui/sheets/MediaSourceSheet';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  label?: string;
  /** Each row has its own `usePicture`, so that two uploads can't mix up their documents. */
  photo: ReturnType<typeof usePicture>;
  /** The URL of the uploaded photo, or an empty string. */
  address: string;
  invitation: string;
  hint: string;
  onOpen: () => void;
}

export function PhotoRow({ label, photo, address, invitation, hint, onOpen }: Props) {
  const text = useText();
  const [showImagePicker, setShowImagePicker] = useState(false);
  const isUploading = photo.upload.kind === 'uploading';

  function open() {
    setShowImagePicker(true);
    onOpen();
  }

  return (
    <FormField label={label}>
      <View style={styles.row}>
        {address !== '' && (
          <>
            <CheckCircleIcon />
            <AppText size="MD" style={styles.wide}>
              {text('IMAGE_UPLOADED')}
            </AppText>
          </>
        )}
        <OutlinedButton
          label={address ? text('CHANGE_BTN').toUpperCase() : `+ ${invitation}`}
          icon={isUploading && <Spinner size={16} />}
          disabled={isUploading}
          style={address === '' && styles.wide}
          onPress={open}
        />
      </View>
      <AppText size="SM" color="GREY_DARK">
        {hint}
      </AppText>
      <MediaSourceSheet
        show={showImagePicker}
        onHide={() => setShowImagePicker(false)}
        callbackFunc={photo.take}
      />
    </FormField>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  wide: { flex: 1 },
});
