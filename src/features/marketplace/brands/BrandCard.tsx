import { StyleSheet, View } from 'react-native';
import type { Brand } from '@/core/api/types/marketplace';
import { Kirovo } from '@/core/constants/Kirovo';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { SPACERS } from '@/ui/theme';
import { IconDisc } from '../drawings/IconDisc';

const NO_DESCRIPTION = Array(6).fill('Brand Description').join(' ');

export function BrandCard({ brand }: { brand: Brand }) {
  return (
    <View style={styles.card}>
      <AppImage
        source={brand.brandImage}
        placeholder={Kirovo.productPlaceholder}
        label=""
        contentFit="contain"
        style={styles.picture}
      />
      <View style={styles.words}>
        <AppText size="LG" weight="BLACK" numberOfLines={2}>
          {brand.businessName}
        </AppText>
        <AppText size="MD" weight="BOLD" color="BLACK_LIGHTER" numberOfLines={2}>
          {brand.description || NO_DESCRIPTION}
        </AppText>
        <View style={styles.arrow}>
          <IconDisc isHollow Icon={ChevronRightIcon} color="BLUE" size={28} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: SPACERS[3], padding: SPACERS[3] },
  picture: { width: '30%', height: 120 },
  words: { flex: 1 },
  arrow: { alignSelf: 'flex-end', marginTop: 'auto' },
});
