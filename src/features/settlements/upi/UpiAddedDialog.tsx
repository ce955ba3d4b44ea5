import { useState } from 'react';
import { View } from 'react-native';
import type { VpaDetails } from '@/core/api/types/settlements';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { AppText } from '@/ui/AppText';
import { CheckCircleIcon } from '@/ui/drawings/CheckCircleIcon';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { MessageDialog } from '../MessageDialog';

const LIGHT_GREEN = '#E5F9E2';

/**
 * Confirms that the UPI id was linked, and names its holder: a scanned QR code may be somebody else's. Closing the
 * dialog leaves the screen too.
 */
export function UpiAddedDialog({ account }: { account: VpaDetails }) {
  const navigator = useNavigator();
  const text = useText();
  const [show, setShow] = useState(true);

  function close() {
    if (!show) return;
    setShow(false);
    backHandler(navigator, 'BankDetailsAndUpi');
  }

  return (
    <MessageDialog
      show={show}
      picture={{
        drawing: <CheckCircleIcon width={40} height={40} fill={COLORS.GREEN_DARK} />,
        discColor: LIGHT_GREEN,
      }}
      heading={text('UPI_ACCOUNT_ADDED')}
      message={text('UPI_ACCOUNT_ADDED_DESC')}
      okLabel={text('OK')}
      onClose={close}
    >
      <View>
        {!!account.vpaHolderName && (
          <AppText weight="BOLD" align="center">
            {account.vpaHolderName}
          </AppText>
        )}
        <AppText align="center">{account.vpa}</AppText>
      </View>
    </MessageDialog>
  );
}
