import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { WarningCircleIcon as AlertCircleIcon } from '@/ui/drawings/WarningCircleIcon';
import { ClosableDialog } from '@/ui/sheets/ClosableDialog';
import { COLORS } from '@/ui/theme';
import { useSettlementStyles } from '../summary/useSettlementStyles';

const MESSAGE = 'Currently no payment mode is active to receive settlement';

export function NoPaymentModeDialog({ onClose }: { onClose: () => void }) {
  const navigator = useNavigator();
  const looks = useSettlementStyles();

  function addMode() {
    onClose();
    navigator.navigate('BankDetailsAndUpi');
  }

  return (
    <ClosableDialog label={MESSAGE} onClose={onClose}>
      <View style={looks.row}>
        <AlertCircleIcon width={22} height={22} />
        <AppText size="MD" style={looks.shrinks}>
          {MESSAGE}
        </AppText>
      </View>
      <Button color="ORANGE_WARNING" label="ADD PAYMENT MODE" style={styles.button} onPress={addMode} />
    </ClosableDialog>
  );
}

const styles = StyleSheet.create({ button: { backgroundColor: COLORS.ORANGE } });
