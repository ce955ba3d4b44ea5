import { StyleSheet, View } from 'react-native';
import { errorToast } from '@/core/helpers/errorToast';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { openAppSettings } from '@/platform/links';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { Spinner } from '@/ui/Spinner';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { TargetIcon } from './locationDrawings';
import type { GpsState } from './useShopLocation';

const screen = screenNames.BUSINESS_DETAILS;

/** A button that sets the shop's location to the phone's position, or opens the settings to allow that. */
export function GpsRow({ gps, onLocate }: { gps: GpsState; onLocate: () => void }) {
  const text = useText();

  function locate() {
    onLocate();
    trackTap({ button: buttonNames.GET_CURRENT_LOCATION, screen });
  }

  async function turnOn() {
    trackTap({ button: buttonNames.OPEN_SETTING, screen });
    if (!(await openAppSettings())) errorToast(text('PERMISSION_DENIED'), false);
  }

  if (gps === 'denied') {
    return (
      <View style={styles.row}>
        <View style={styles.words}>
          <AppText size="MD" weight="BOLD">
            {text('ACCESS_DENIED_LOCATION')}
          </AppText>
          <AppText size="SM">{text('ACCESS_LOCATION_TURN_ON')}</AppText>
        </View>
        <Button
          color="BLUE"
          label={text('TURN_ON')}
          textStyles={{ size: 'MD' }}
          style={styles.turnOn}
          onPress={turnOn}
        />
      </View>
    );
  }
  return (
    <Touchable disabled={gps === 'searching'} style={styles.row} onPress={locate}>
      {gps === 'searching' ? <Spinner size={24} /> : <TargetIcon color={COLORS.BLUE} />}
      <View style={styles.words}>
        <AppText size="MD" weight="BLACK" color="BLUE">
          {text('SET_CURRENT_LOCATION')}
        </AppText>
        <AppText size="SM" color="BLUE">
          {text('USING_GPS')}
        </AppText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[3],
    minHeight: 64,
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
  },
  words: { flex: 1 },
  turnOn: { minHeight: 40, paddingHorizontal: SPACERS[3] },
});
