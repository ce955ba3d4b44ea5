import { type ImageStyle, StyleSheet } from 'react-native';
import { Kirovo } from '@/core/constants/Kirovo';
import { AppImage } from '@/ui/AppImage';

interface Props {
  imageUrl?: string | null;
  /** Replaces the size for list rows. */
  style?: ImageStyle;
}

/** The product's picture, shown beside its name. */
export function ProductPicture({ imageUrl, style = styles.picture }: Props) {
  return (
    <AppImage
      source={imageUrl}
      label=""
      placeholder={Kirovo.productPlaceholder}
      contentFit="contain"
      style={style}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 114, height: 114 } });
