import { type ImageStyle, StyleSheet } from 'react-native';
import { Kirovo } from '@/core/constants/Kirovo';
import { AppImage } from '@/ui/AppImage';

interface Props {
  imageUrl?: string | null;
  /** In place of the size that it has in a row. */
  style?: ImageStyle;
}

/** The picture beside a product's name, in a row, a sheet or a card. */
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
