import { View } from 'react-native';
import { OfferTagIcon } from '@/ui/drawings/OfferTagIcon';
import { COLORS } from '@/ui/theme';

/** A green per-cent seal on a white disc. */
export function RoundOfferIcon({ size }: { size: number }) {
  return (
    <View style={{ padding: size / 8, borderRadius: size / 2, backgroundColor: COLORS.WHITE }}>
      <OfferTagIcon width={size * 0.75} height={size * 0.75} color={COLORS.GREEN_DARK} />
    </View>
  );
}
