import { Image } from 'expo-image';
import { View } from 'react-native';
import type { OrderCustomer } from '@/core/api/types/orders';
import { getInitials } from '@/core/helpers/names';
import { AppText } from '@/ui/AppText';
import { useOrderDetailsStyles } from '../details/useOrderDetailsStyles';

/** The customer's picture, or the initials of the name. */
export function CustomerPicture({ customer }: { customer?: OrderCustomer }) {
  const styles = useOrderDetailsStyles();
  if (customer?.profileImage) {
    return <Image source={customer.profileImage} style={styles.profileImage} />;
  }
  return (
    <View style={styles.profileImage} aria-hidden>
      <AppText size="XXXXL" weight="BLACK" color="BLUE_LIGHT">
        {getInitials(customer?.name || 'User')}
      </AppText>
    </View>
  );
}
