import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Config } from '@/core/config';
import { canShowMap, StreetMap, type StreetMapProps } from '@/platform/StreetMap';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { ShopPin, StreetsPattern } from './locationDrawings';

const GLIDE_MS = 1000;

interface Props extends Pick<StreetMapProps, 'region' | 'onMoveByHand' | 'onMovedByHand'> {
  /** If missing, no pin is drawn. */
  pinSize?: number;
  style: StyleProp<ViewStyle>;
}

/** A map that moves below a fixed pin, whose tip marks the centre. */
export function ShopMap({ pinSize, style, ...map }: Props) {
  const text = useText();
  const source = { key: Config.MAPS_KEY, tilesUrl: Config.MAP_TILES_URL };
  return (
    <View style={[styles.ground, style]}>
      <View style={StyleSheet.absoluteFill}>
        {canShowMap(source) ? (
          <StreetMap {...map} source={source} glideMs={GLIDE_MS} label={text('MAP')} />
        ) : (
          <StreetsPattern />
        )}
      </View>
      {pinSize !== undefined && (
        <View style={[styles.pin, { marginLeft: -pinSize / 2 }]}>
          <ShopPin role="img" aria-label={text('SHOP_LOCATION')} width={pinSize} height={pinSize} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { overflow: 'hidden', backgroundColor: COLORS.BLUE_LIGHTER_1 },
  pin: { position: 'absolute', left: '50%', bottom: '50%', pointerEvents: 'none' },
});
