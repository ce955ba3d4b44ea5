/*
 * Thanks the retailer after a referral and offers to make another one.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { SuccessBadgeIcon } from '@/ui/drawings/SuccessBadgeIcon';
import { ClosableDialog } from '@/ui/sheets/ClosableDialog';
import { useText } from '@/ui/useText';

/**
 * Whoever renders the dialog owns its visibility: both callbacks only report a press, and the
 * dialog goes away when `show` becomes false.
 */
interface Props {
  show: boolean;
  onReferAnother: () => void;
  onClose: () => void;
}

/**
 * The title is used twice, as the dialog's label and as visible text. The two descriptions are
 * joined by a line break, so each starts on its own line within one text element.
 */
export function ThankYouDialog({ show, onReferAnother, onClose }: Props) {
  const text = useText();
  return (
    <ClosableDialog show={show} label={text('THANK_YOU_REFERRAL')} isInsistent onClose={onClose}>
      <SuccessBadgeIcon width={97} height={97} style={styles.badge} />
      <AppText size="LG" weight="BOLD" align="center">
        {text('THANK_YOU_REFERRAL')}
      </AppText>
      <AppText size="MD" color="BLACK_LIGHTER" align="center">
        {`${text('THANK_YOU_REFERRAL_DESC1')}\n${text('THANK_YOU_REFERRAL_DESC2')}`}
      </AppText>
      <Button label={text('REFER_ANOTHER')} onPress={onReferAnother} />
    </ClosableDialog>
  );
}

const styles = StyleSheet.create({ badge: { alignSelf: 'center' } });
