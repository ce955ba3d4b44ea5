import { useState } from 'react';
import { ChoiceRow } from '@/ui/form/FormField';
import { Switch } from '@/ui/form/Switch';
import { useText } from '@/ui/useText';
import { NO_CATEGORY } from '../details';
import type { DetailsForm } from '../useDetailsForm';
import type { useShopCategories } from '../useShopCategories';
import { Section, TextField, Title } from './fields';
import { ShopCategoryPicker } from './ShopCategoryPicker';

interface Props {
  form: DetailsForm;
  categories: ReturnType<typeof useShopCategories>;
  categoryName?: string;
}

/** Name, owner, category, PIN code and phone number of the shop. */
export function ShopDetails({ form, categories, categoryName }: Props) {
  const text = useText();
  const [categoryModal, setCategoryModal] = useState(false);
  const { categorySet, status, getCategories } = categories;
  const nameOf = (id: number) => categorySet.find((category) => category.id === id)?.displayName;

  return (
    <>
      <Title>{text('ENTER_SHOP_DETAILS')}</Title>
      <TextField
        form={form}
        name="shopName"
        placeholder={text('ENTER_THE_FULL_NAME_OF_YOUR_SHOP_STR')}
        maxLength={100}
        autoCapitalize="words"
      />
      <TextField
        form={form}
        name="ownerName"
        placeholder={text('ENTER_NAME_AS_PER_VALID_DOC_STR')}
        maxLength={100}
        autoCapitalize="words"
      />
      <Section form={form} name="category">
        <ChoiceRow
          placeholder={text('SELECT_YOUR_SHOPS_CATEGORY_STR')}
          choice={form.details.category === NO_CATEGORY ? undefined : categoryName}
          isWrong={form.errors.category !== undefined}
          onPress={() => setCategoryModal(true)}
        />
      </Section>
      <TextField
        form={form}
        name="pinCode"
        placeholder={text('ENTER_THE_PINCODE_OF_YOUR_SHOP_STR')}
        holds="one word"
        maxLength={6}
        inputMode="numeric"
      />
      <TextField
        form={form}
        name="whatsappNumber"
        label={text('WHATSAPP_NUMBER')}
        placeholder={text('PLEASE_ENTER_YOUR_WHATSAPP_NUMBER_STR')}
        holds="phone number"
        inputMode="tel"
      />
      <WhatsappSwitch form={form} />
      <ShopCategoryPicker
        show={categoryModal}
        categories={categorySet}
        onClose={() => setCategoryModal(false)}
        setCategory={(id) => form.handleCategory(id, nameOf(id))}
        isLoading={status === 'loading'}
        onRetry={status === 'failed' ? getCategories : undefined}
      />
    </>
  );
}

/** Turns WhatsApp messages on or off. It stays off until there is a WhatsApp number. */
function WhatsappSwitch({ form }: { form: DetailsForm }) {
  const text = useText();
  const { whatsappNumber, isWhatsappNotiOpted } = form.details;
  const isOn = whatsappNumber !== '' && isWhatsappNotiOpted;
  return (
    <Switch
      label={text('YES_WOULD_LIKE_TO_RECV')}
      showLabel
      value={isOn}
      disabled={whatsappNumber === ''}
      onValueChange={form.toggleWhatsappNotifications}
    />
  );
}
