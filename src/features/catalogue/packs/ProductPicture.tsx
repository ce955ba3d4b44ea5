import { StyleSheet } from 'react-native';
import { Kirovo } from '@/core/constants/Kirovo';
import { AppImage } from '@/ui/AppImage';

/** The picture beside a product's name, in a row or a sheet. */
export function ProductPicture({ imageUrl }: { imageUrl?: string | null }) {
  return (
    <AppImage
      source={imageUrl}
      label=""
      placeholder={Kirovo.productPlaceholder}
      contentFit="contain"
      style={styles.picture}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 114, height: 114 } });
