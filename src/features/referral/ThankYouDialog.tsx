import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { CloseIcon } from '@/ui/drawings/CloseIcon';
import { SuccessBadgeIcon } from '@/ui/drawings/SuccessBadgeIcon';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  show: boolean;
  onReferAnother: () => void;
  onClose: () => void;
}

/** Only its own two controls close it. */
const stay = () => undefined;

export function ThankYouDialog({ show, onReferAnother, onClose }: Props) {
  const text = useText();
  const body = (
    <View style={styles.body}>
      <SuccessBadgeIcon width={97} height={97} style={styles.badge} />
      <AppText size="LG" weight="BOLD" align="center">
        {text('THANK_YOU_REFERRAL')}
      </AppText>
      <AppText size="MD" color="BLACK_LIGHTER" align="center">
        {`${text('THANK_YOU_REFERRAL_DESC1')}\n${text('THANK_YOU_REFERRAL_DESC2')}`}
      </AppText>
      <Button label={text('REFER_ANOTHER')} onPress={onReferAnother} />
      <Touchable aria-label={text('CLOSE')} style={styles.close} onPress={onClose}>
        <CloseIcon />
      </Touchable>
    </View>
  );
  return (
    <AppModal
      show={show}
      type={AppModalType.DIALOG}
      animationType="fade"
      label={text('THANK_YOU_REFERRAL')}
      onClose={stay}
      body={body}
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: SPACERS[3], padding: SPACERS[6] },
  badge: { alignSelf: 'center' },
  close: { position: 'absolute', top: SPACERS[1], right: SPACERS[1], padding: 10, borderRadius: 22 },
});
