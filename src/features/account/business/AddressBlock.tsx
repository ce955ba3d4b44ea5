import { StyleSheet, View } from 'react-native';
import type { Point } from '@/platform/position';
import { AppText } from '@/ui/AppText';
import { Spinner } from '@/ui/Spinner';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useIsInFront } from '@/ui/useIsInFront';
import { useText } from '@/ui/useText';
import { ShopMap } from '../location/ShopMap';
import { regionAround } from '../location/shopPoint';
import { useBusinessDetailsStyles } from '../shopForms/useBusinessDetailsStyles';

const PIN_SIZE = 32;

interface Props {
  /** Null if the shop has no location yet. */
  point: Point | null;
  address?: string | null;
  disabled: boolean;
  isBusy: boolean;
  onPress: () => void;
}

/** The shop's address and a small map. Pressing the map opens the location picker. */
export function AddressBlock({ point, address, disabled, isBusy, onPress }: Props) {
  const text = useText();
  const looks = useBusinessDetailsStyles();
  // Maps are slow on cheap phones, so this one is removed while another screen is in front.
  const isInFront = useIsInFront();

  return (
    <View style={looks.block}>
      <AppText weight="BLACK" role="heading" aria-level={2}>
        {text('SHOP_ADDRESS')}
      </AppText>
      {point && <AppText size="MD">{address}</AppText>}
      <View style={looks.mapPreview}>
        {isInFront && (
          <ShopMap region={regionAround(point)} pinSize={point ? PIN_SIZE : undefined} style={styles.map} />
        )}
        <Touchable disabled={disabled} style={styles.cover} onPress={onPress}>
          <View style={[styles.button, point && styles.belowPin]}>
            {isBusy && <Spinner size={16} />}
            <AppText
              size="MD"
              weight="BOLD"
              color={disabled ? 'GREY' : 'BLUE'}
              align="center"
              style={styles.label}
            >
              {text(point ? 'UPDATE_LOCATION_ON_MAP' : 'SET_LOCATION_ON_MAP')}
            </AppText>
          </View>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACERS[4],
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    maxWidth: '100%',
    minHeight: 40,
    paddingHorizontal: SPACERS[4],
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 1px 4px #00000040',
  },
  belowPin: { marginTop: 76 },
  label: { flexShrink: 1 },
});
