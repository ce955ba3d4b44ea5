import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { BigOrderTagIcon } from '@/ui/drawings/BigOrderTagIcon';
import { NearbyTagIcon } from '@/ui/drawings/NearbyTagIcon';
import { NewCustomerTagIcon } from '@/ui/drawings/NewCustomerTagIcon';
import { OfferTagIcon } from '@/ui/drawings/OfferTagIcon';
import { PromotionTagIcon } from '@/ui/drawings/PromotionTagIcon';
import { RepeatCustomerTagIcon } from '@/ui/drawings/RepeatCustomerTagIcon';
import { COLORS, SPACERS } from '@/ui/theme';

const ICONS = new Map([
  ['Shop Offer Applied', OfferTagIcon],
  ['Promotional Order', PromotionTagIcon],
  ['Less Than 1km Away', NearbyTagIcon],
  ['New Customer', NewCustomerTagIcon],
  ['Repeat Customer', RepeatCustomerTagIcon],
  ['Big Order', BigOrderTagIcon],
]);

/** The icon of a tag. A tag that the app doesn't know has none. */
export function getOrderTagSvg(tag: string) {
  const Icon = ICONS.get(tag);
  return Icon && <Icon />;
}

/** A tag that the marketplace has put on an order, such as `Test Order`. */
export function OrderTagChip({ tag }: { tag?: string | null }) {
  if (!tag) return null;
  return (
    <View style={[styles.chip, tag === 'Test Order' && styles.test]}>
      {getOrderTagSvg(tag)}
      <AppText size="SM" weight="BOLD" style={styles.text}>
        {tag}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: SPACERS[1],
    paddingVertical: 2,
    paddingHorizontal: SPACERS[2],
    borderRadius: 4,
    backgroundColor: COLORS.GREY_LIGHT2,
  },
  test: { backgroundColor: COLORS.YELLOW },
  text: { flexShrink: 1 },
});
