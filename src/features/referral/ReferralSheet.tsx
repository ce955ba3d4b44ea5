/*
 * Draws the referral form in a bottom sheet, with two pickers next to it that open for the phone
 * number and the category. The form's values, the loaded categories and the sending state come
 * from the `referral` object, and each edit goes back through its `change`, so the only state held
 * here is which picker is open. Phone number and category are required and chosen from lists,
 * while the two names are typed and optional. Submitting hands over to `referral.submit`, whose
 * failure text returns as `referral.error`.
 */
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShopCategoryPicker } from '@/features/onboarding';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { ChoiceRow, FormField, Input } from '@/ui/form/FormField';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { PhoneBookIcon } from './drawings';
import { ShopkeeperContactPicker } from './ShopkeeperContactPicker';
import type { Referral } from './useReferral';

/** The form for referring a shop, with the lists for choosing a contact and a category. */
export function ReferralSheet({ referral }: { referral: Referral }) {
  const text = useText();
  // The labels and their inputs are tied by this id plus the field's key, which keeps the two
  // optional fields apart.
  const id = useId();
  // A single value instead of two flags, so both pickers can't be open at once. Null means that
  // neither is.
  const [picker, setPicker] = useState<'contact' | 'category' | null>(null);
  const { form, change, category, categories, isSending } = referral;

  function pickCategory() {
    // A load that failed earlier starts again as the picker opens, so that the user needn't press
    // retry first.
    if (categories.status === 'failed') categories.getCategories();
    setPicker('category');
  }

  // A plain function that returns elements, not a component. A component declared inside the
  // render would be a new type each time, and its input would be mounted anew and lose focus at
  // each typed letter. `field` serves both to read the value and as the computed key for `change`,
  // so typing a shop name leaves the other entries alone.
  const optional = (label: string, field: 'name' | 'shopName') => (
    <FormField>
      <View style={styles.labels}>
        <AppText id={`${id}${field}`} size="MD" style={styles.label}>
          {label}
        </AppText>
        <AppText size="SM" color="BLACK_LIGHTER">
          {text('OPTIONAL')}
        </AppText>
      </View>
      <Input
        aria-labelledby={`${id}${field}`}
        aria-label={label}
        maxLength={100}
        editable={!isSending}
        value={form[field]}
        onChangeText={(typed) => change({ [field]: typed })}
      />
    </FormField>
  );

  // The submit button waits for a phone number and for a `category` that was found in the loaded
  // set, so a category id alone isn't enough. While a referral is being sent, the rows, the inputs
  // and the link for later are disabled, which keeps the form equal to what was sent.
  const body = (
    <View style={styles.body}>
      <FormField label={text('SHOPKEEPERS_PHONE_NUMBER')}>
        <ChoiceRow
          placeholder={text('SELECT_FROM_CONTACTS')}
          choice={form.phoneNumber}
          icon={<PhoneBookIcon color={COLORS.BLUE} />}
          disabled={isSending}
          onPress={() => setPicker('contact')}
        />
      </FormField>
      <FormField label={text('SHOP_CATEGORY')}>
        <ChoiceRow
          placeholder={text('SELECT_CATEGORY')}
          choice={category?.displayName ?? undefined}
          disabled={isSending}
          onPress={pickCategory}
        />
      </FormField>
      {optional(text('SHOPKEEPER_NAME'), 'name')}
      {optional(text('SHOP_NAME'), 'shopName')}
      <Button
        label={text('SUBMIT_NOW_BTN')}
        disabled={!form.phoneNumber || !category}
        isBusy={isSending}
        onPress={referral.submit}
      />
      {referral.error !== null && (
        <AppText role="alert" size="MD" color="RED" align="center">
          {referral.error}
        </AppText>
      )}
      <Touchable disabled={isSending} style={styles.later} onPress={referral.referLater}>
        <AppText weight="BOLD" color="GREEN_DARK_1" align="center">
          {text('REFER_LATER_BTN')}
        </AppText>
      </Touchable>
    </View>
  );

  // The contact picker gives `change` a name together with the number, so choosing a contact also
  // replaces a shopkeeper name typed before.
  return (
    <>
      <AppModal
        show={referral.shown === 'sheet'}
        type={AppModalType.BOTTOM_SHEET}
        heading={text('REFER_A_SHOP')}
        closeButton
        onClose={referral.closeSheet}
        body={body}
      />
      <ShopkeeperContactPicker
        show={picker === 'contact'}
        setContact={change}
        onClose={() => setPicker(null)}
      />
      <ShopCategoryPicker
        show={picker === 'category'}
        categories={categories.categorySet}
        isLoading={categories.status === 'loading'}
        setCategory={(categoryId) => change({ categoryId })}
        onRetry={categories.status === 'failed' ? categories.getCategories : undefined}
        onClose={() => setPicker(null)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: SPACERS[3], padding: SPACERS[4], paddingBottom: SPACERS[2] },
  labels: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  label: { flex: 1 },
  later: { justifyContent: 'center', minHeight: 44, borderRadius: 8 },
});
