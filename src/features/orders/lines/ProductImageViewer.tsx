import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { OrderItem } from '@/core/api/types/orders';
import { AppImage } from '@/ui/AppImage';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { CloseCircleIcon } from '@/ui/drawings/CloseCircleIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useOrderDetailsStyles } from '../details/useOrderDetailsStyles';

interface Props {
  show: boolean;
  /** Called with false when the viewer closes. */
  toggleModal: (shown: boolean) => void;
  mainImage: string;
  relatedImages?: OrderItem['relatedImages'];
}

/** A product's pictures at full size. */
export function ProductImageViewer({ show, toggleModal, mainImage, relatedImages }: Props) {
  const text = useText();
  const looks = useOrderDetailsStyles();
  const [shown, setShown] = useState(mainImage);
  const pictures = [...new Set(Object.values(relatedImages ?? {}))];
  const close = () => toggleModal(false);

  const body = (
    <View>
      <Touchable aria-label={text('CLOSE')} style={looks.productImageClose} onPress={close}>
        <CloseCircleIcon width={30} height={30} />
      </Touchable>
      <AppImage
        source={shown}
        label={text('PREVIEW')}
        style={[looks.productModalImage, looks.backgroundColorWhite]}
      />
      {pictures.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
          {pictures.map((picture, index) => (
            <Touchable
              key={picture}
              aria-label={`${text('VIEW')} ${index + 1}`}
              aria-selected={picture === shown}
              style={[styles.thumbnail, picture === shown && styles.shownThumbnail]}
              onPress={() => setShown(picture)}
            >
              <AppImage source={picture} label="" style={styles.small} />
            </Touchable>
          ))}
        </ScrollView>
      )}
    </View>
  );
  return <AppModal show={show} type={AppModalType.DIALOGPRODUCTVIEW} onClose={close} body={body} />;
}

const styles = StyleSheet.create({
  strip: { width: 330, marginTop: SPACERS[2] },
  thumbnail: { borderWidth: 3, borderColor: COLORS.TRANSPARENT, marginRight: SPACERS[1] },
  shownThumbnail: { borderColor: COLORS.BLUE },
  small: { width: 60, height: 60, backgroundColor: COLORS.WHITE },
});
