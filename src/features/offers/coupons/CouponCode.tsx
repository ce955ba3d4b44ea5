import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { COLORS, SPACERS } from '@/ui/theme';

export function CouponCode({ code }: { code: string }) {
  return (
    <View style={styles.frame}>
      <AppText weight="BOLD" color="PINK">
        {code}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexShrink: 1,
    marginBottom: SPACERS[1],
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[3],
    borderWidth: 1,
    borderStyle: 'dotted',
    borderRadius: 4,
    borderColor: COLORS.PINK,
  },
});
