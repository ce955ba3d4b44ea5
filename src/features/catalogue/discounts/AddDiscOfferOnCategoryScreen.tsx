import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { CheckboxIcon } from '@/ui/drawings/CheckboxIcon';
import { InfoIcon } from '@/ui/drawings/InfoIcon';
import { FootBar } from '@/ui/FootBar';
import { Input } from '@/ui/form/FormField';
import { Page } from '@/ui/Page';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { PercentIcon } from '../drawings/PercentIcon';
import { checkAllSelected } from './discountRows';
import { useDiscountForm } from './useDiscountForm';

/** Sets discounts of up to 50% for whole sub-categories. */
export function AddDiscOfferOnCategoryScreen() {
  const text = useText();
  const form = useDiscountForm();

  return (
    <Page
      isForm
      screen="Product Overview"
      pageTitle={text('APPLY_DISCOUNT')}
      fallback="ProductOverviews"
      ground="GREY_LIGHTER"
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={styles.card}>
          <AppText weight="BOLD">{text('APPLY_DISCOUNT_PERCENTAGE')}</AppText>
          <View style={styles.field}>
            <Input
              aria-label={text('APPLY_DISCOUNT_PERCENTAGE')}
              keyboardType="phone-pad"
              placeholder="50%"
              value={form.globalDiscValue}
              editable={!form.creatingDiscOffer}
              isWrong={form.percentageError}
              onChangeText={form.handlePercentChangeGlobally}
            />
            <View style={styles.percent}>
              <PercentIcon width={18} height={18} color={COLORS.BLACK_LIGHTER} />
            </View>
          </View>
          {form.percentageError && (
            <AppText role="alert" size="SM" color="RED">
              {`* ${text('PERCANTAGE_VALUE_SHOULD_BE_LESS_THAN_OR_EQUAL_TO_50')}`}
            </AppText>
          )}
          <View style={styles.row}>
            <InfoIcon width={18} height={18} color={COLORS.BLACK_LIGHTER} />
            <AppText size="SM" color="BLACK_LIGHTER" style={styles.words}>
              {text('ALL_PREV_DISC_NOTE')}
            </AppText>
          </View>
        </View>
        <View style={styles.card}>
          <AppText role="heading" aria-level={2} weight="BOLD">
            {text('SECONDARY_CATEGORY')}
          </AppText>
          <View style={styles.row}>
            <Check
              label={text('SELECT_ALL_DISC')}
              checked={checkAllSelected(form.rows)}
              onPress={form.toggleSelectAll}
            />
          </View>
          {form.rows.map(({ categoryId, displayName, checked, discountAmount }) => (
            <View key={categoryId} style={styles.row}>
              <Check label={displayName} checked={checked} onPress={() => form.toggleCategory(categoryId)} />
              <Input
                aria-label={`${displayName} (%)`}
                keyboardType="phone-pad"
                placeholder="%"
                textAlign="center"
                value={String(discountAmount)}
                editable={!form.creatingDiscOffer}
                style={styles.amount}
                onChangeText={(typed) => form.handlePercentChange(typed, categoryId)}
              />
            </View>
          ))}
        </View>
      </ScrollView>
      <FootBar>
        <Button
          label={text('APPLY_DISCOUNT')}
          disabled={!form.canApply}
          isBusy={form.creatingDiscOffer}
          onPress={form.applyDicountOffer}
        />
      </FootBar>
    </Page>
  );
}

function Check({ label, checked, onPress }: { label: string; checked: boolean; onPress: () => void }) {
  return (
    <Touchable role="checkbox" aria-checked={checked} style={[styles.row, styles.check]} onPress={onPress}>
      <CheckboxIcon checked={checked} color={COLORS.GREEN} />
      <AppText size="MD" style={styles.words}>
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACERS[2], marginBottom: SPACERS[2], padding: SPACERS[4], backgroundColor: COLORS.WHITE },
  field: { justifyContent: 'center' },
  percent: { position: 'absolute', right: SPACERS[3], pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  words: { flex: 1 },
  check: { flex: 1, minHeight: 44 },
  amount: { width: 72, minHeight: 44 },
});
