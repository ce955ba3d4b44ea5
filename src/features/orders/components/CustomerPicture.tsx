import type { OrderCustomer } from '@/core/api/types/orders';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { lettersOf } from '@/ui/InitialsBadge';
import { useOrderDetailsStyles } from '../details/useOrderDetailsStyles';

/** The customer's picture, or the initials of the name. */
export function CustomerPicture({ customer }: { customer?: OrderCustomer | null }) {
  const styles = useOrderDetailsStyles();
  const initials = (
    <AppText size="XXXXL" weight="BLACK" color="BLUE_LIGHT">
      {lettersOf(customer?.name || 'User')}
    </AppText>
  );
  return (
    <AppImage source={customer?.profileImage} label="" placeholder={initials} style={styles.profileImage} />
  );
}
