import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import {
  AddOffersPicture,
  AddProductsPicture,
  MyOffersPicture,
  MyProductsPicture,
} from '../drawings/tilePictures';

const PICTURES = {
  add_products: AddProductsPicture,
  view_my_products: MyProductsPicture,
  add_offers: AddOffersPicture,
  view_my_offers: MyOffersPicture,
};

interface Props {
  svg: keyof typeof PICTURES;
  label: string;
  topColor: string;
  bottomColor: string;
  onClick: () => void;
}

export function ProductOfferTile({ svg, label, topColor, bottomColor, onClick }: Props) {
  const Picture = PICTURES[svg];
  return (
    <Touchable isPicture style={styles.tile} onPress={onClick}>
      <View style={[styles.top, { backgroundColor: topColor }]}>
        <Picture />
      </View>
      <View style={[styles.bottom, { backgroundColor: bottomColor }]}>
        <AppText weight="BLACK" color="WHITE" align="center">
          {label}
        </AppText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { width: '48%', height: 200, borderRadius: 16, overflow: 'hidden' },
  top: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  bottom: {
    minHeight: 65,
    justifyContent: 'center',
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[2],
  },
});
