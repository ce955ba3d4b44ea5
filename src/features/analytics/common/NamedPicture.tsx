import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Kirovo } from '@/core/constants/Kirovo';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { useAnalyticsStyles } from './useAnalyticsStyles';

interface Props {
  image: string | null | undefined;
  placeholder?: ComponentProps<typeof AppImage>['placeholder'];
  name: string | null | undefined;
  /** A small line below the name. */
  detail: string;
}

/** The picture and name at the start of a product's or category's row. */
export function NamedPicture({ image, placeholder = Kirovo.productPlaceholder, name, detail }: Props) {
  const styles = useAnalyticsStyles();
  return (
    <View style={styles.line}>
      <AppImage
        source={image}
        label=""
        placeholder={placeholder}
        contentFit="contain"
        style={styles.productImage}
      />
      <View style={styles.flex1}>
        <AppText size="SM" weight="BOLD" numberOfLines={1}>
          {name}
        </AppText>
        <AppText size="SM" color="BLACK_LIGHTER">
          {detail}
        </AppText>
      </View>
    </View>
  );
}
